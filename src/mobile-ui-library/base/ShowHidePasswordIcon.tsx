import { t } from '@/translations/i18n';
import { BaseIcon } from '../icon/BaseIcon';
import { TouchableOpacity } from '../TouchableOpacity';
import { colors } from '../theme/theme';

type Props = { isShown: boolean; onPress: () => void };

export const ShowHidePasswordIcon = ({ isShown, onPress }: Props) => (
  <TouchableOpacity
    role="button"
    aria-label={t(isShown ? 'common:hidePassword' : 'common:showPassword')}
    className="pr-[5px]"
    onPress={onPress}
  >
    <BaseIcon name={isShown ? 'View' : 'ViewOff'} style={{ fontSize: 24, color: colors['grey-700'] }} />
  </TouchableOpacity>
);
