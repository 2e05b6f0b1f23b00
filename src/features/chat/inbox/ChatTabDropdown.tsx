import { useState } from 'react';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { StreamChatChannelTab } from '@/shared-common/enums/StreamChatChannelTab';
import { t } from '@/translations/i18n';

type Props = { selectedTab: StreamChatChannelTab; onTabChange: (tab: StreamChatChannelTab) => void };

export const ChatTabDropdown = ({ selectedTab, onTabChange }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const choose = (tab: StreamChatChannelTab) => {
    onTabChange(tab);
    setIsOpen(false);
  };
  return (
    <>
      <TouchableOpacity
        role="button"
        aria-expanded={isOpen}
        className="h-[40px] flex-row items-center gap-200 rounded-full border border-border-primary bg-surface-primary px-300"
        onPress={() => setIsOpen(true)}
      >
        <TextH6SemiBold>{t(`chat:tabs.${selectedTab}`)}</TextH6SemiBold>
        <BaseIcon name="ChevronDown" style={{ fontSize: 16 }} />
      </TouchableOpacity>
      <BaseModal visible={isOpen} noHeader onRequestClose={() => setIsOpen(false)}>
        {Object.values(StreamChatChannelTab).map((tab) => (
          <TouchableOpacity
            key={tab}
            role="radio"
            aria-checked={tab === selectedTab}
            className="h-[48px] flex-row items-center justify-between"
            onPress={() => choose(tab)}
          >
            <TextH6SemiBold>{t(`chat:tabs.${tab}`)}</TextH6SemiBold>
            {tab === selectedTab && (
              <BaseIcon name="Checkmark" style={{ fontSize: 24, color: colors['color-action-primary'] }} />
            )}
          </TouchableOpacity>
        ))}
      </BaseModal>
    </>
  );
};
