import { t } from '@/translations/i18n';
import { BaseIcon } from '../icon/BaseIcon';
import { TouchableOpacity } from '../TouchableOpacity';
import { colors } from '../theme/theme';

type Props = { direction: 'left' | 'right'; disabled: boolean; onPress: () => void };

export const PageArrow = ({ direction, disabled, onPress }: Props) => (
  <TouchableOpacity
    role="button"
    aria-label={t(direction === 'left' ? 'common:previousPage' : 'common:nextPage')}
    disabled={disabled}
    hitSlop={{ top: 10, bottom: 10, [direction]: 20 }}
    className={`size-600 items-center justify-center rounded-full ${disabled ? 'bg-grey-100' : 'bg-surface-primary'}`}
    onPress={onPress}
  >
    <BaseIcon
      name="ArrowLeft"
      style={{
        fontSize: 24,
        color: disabled ? colors['grey-300'] : colors['green-500'],
        // The font's own arrow to the right is a bare point.
        transform: direction === 'right' ? [{ scaleX: -1 }] : undefined,
      }}
    />
  </TouchableOpacity>
);
