import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { BusyVeil } from '@/mobile-ui-library/loader/BusyVeil';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { colors } from '@/mobile-ui-library/theme/theme';

type Props = {
  label: string;
  count: { current: number; total: number };
  loading: boolean;
  onPress: () => void;
};

export const AddMediaButton = ({ label, count: { current, total }, loading, onPress }: Props) => (
  <TouchableOpacity
    role="button"
    aria-label={`${label}, ${current} / ${total}`}
    aria-busy={loading}
    disabled={loading}
    className="w-full items-center gap-50 overflow-hidden rounded-[8px] border border-grey-300 border-dashed bg-surface-primary p-250"
    onPress={onPress}
  >
    <BaseIcon name="UploadPhoto" style={{ fontSize: 24, color: colors['green-500'] }} />
    <TextH6SemiBold>{label}</TextH6SemiBold>
    <TextPCaption className="text-content-secondary">
      {current} / {total}
    </TextPCaption>
    {loading && <BusyVeil />}
  </TouchableOpacity>
);
