import { useNavigation } from '@react-navigation/native';
import { Pressable } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { MENU_ROUTE, ROOT_ROUTE } from './routes';

export const HeaderInfoMenuButton = () => {
  const navigation = useNavigation();
  const openMenu = () => navigation.navigate(ROOT_ROUTE.Menu, { screen: MENU_ROUTE.SecondaryMenu });
  return (
    <Pressable className="p-[4px]" onPress={openMenu}>
      <BaseIcon name="Tooltip" style={{ fontSize: 24, color: '#0a6638' }} />
    </Pressable>
  );
};
