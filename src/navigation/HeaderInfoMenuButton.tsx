import { useNavigation } from '@react-navigation/native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import { MENU_ROUTE, ROOT_ROUTE } from './routes';

export const HeaderInfoMenuButton = () => {
  const navigation = useNavigation();
  return (
    <TouchableOpacity
      role="button"
      aria-label={t('footer:information.heading')}
      className="p-100"
      onPress={() => navigation.navigate(ROOT_ROUTE.Menu, { screen: MENU_ROUTE.SecondaryMenu })}
    >
      <BaseIcon name="Tooltip" style={{ fontSize: 24, color: colors['green-500'] }} />
    </TouchableOpacity>
  );
};
