import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { t } from '@/translations/i18n';

type Props = { isOn: boolean; onPress: () => void };

export const UnreadFilterPill = ({ isOn, onPress }: Props) => (
  <TouchableOpacity
    role="switch"
    aria-checked={isOn}
    className={`h-[40px] items-center justify-center rounded-full border px-300 ${
      isOn ? 'border-border-success bg-success-light' : 'border-border-primary bg-action-tertiary'
    }`}
    onPress={onPress}
  >
    <TextH6SemiBold className={isOn ? '' : 'text-action-primary'}>{t('chat:tabs.unread')}</TextH6SemiBold>
  </TouchableOpacity>
);
