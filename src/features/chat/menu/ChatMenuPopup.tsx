import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenModal } from '@/mobile-ui-library/base/ScreenModal';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { floatingShadow } from '@/mobile-ui-library/theme/floatingShadow';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

export const MenuCaption = ({ text }: { text: string }) => (
  <TextPCaption className="px-300 pt-250 text-content-secondary">{t(text)}</TextPCaption>
);

type EntryProps = { text: string; testID: string; isDangerous?: boolean; onPress: () => void };

export const MenuEntry = ({ text, testID, isDangerous = false, onPress }: EntryProps) => (
  <TouchableOpacity
    role="menuitem"
    testID={testID}
    className="min-h-[44px] flex-row items-center justify-between gap-300 px-300"
    onPress={onPress}
  >
    <TextPStandard className={isDangerous ? 'text-error-dark' : ''}>{t(text)}</TextPStandard>
    {isDangerous && <BaseIcon name="Trash" style={{ fontSize: 20, color: colors['color-error-dark'] }} />}
  </TouchableOpacity>
);

type Props = { visible: boolean; onToggle: () => void; children: ReactNode };

/** The card with the menu's entries, over the conversation. */
export const ChatMenuPopup = ({ visible, onToggle, children }: Props) => (
  <ScreenModal
    visible={visible}
    transparent
    animationType="fade"
    statusBarTranslucent
    onRequestClose={onToggle}
  >
    <View testID="chat-menu-modal-id" className="flex-1">
      <Pressable
        role="button"
        aria-label={t('common:close')}
        className="absolute inset-0"
        onPress={onToggle}
      />
      <Pressable
        accessible={false}
        role="menu"
        className="absolute left-300 min-w-[260px] rounded-[8px] border border-border-secondary bg-surface-primary py-100"
        // Below the header, which itself begins below the status bar.
        style={[floatingShadow, { top: useSafeAreaInsets().top + 55 }]}
        onPress={onToggle}
      >
        {children}
      </Pressable>
    </View>
  </ScreenModal>
);
