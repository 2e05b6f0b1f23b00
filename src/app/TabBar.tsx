import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TAB_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';

const looks: Record<string, { icon: string; label: string }> = {
  [TAB_ROUTE.StreamChat]: { icon: 'Messages', label: 'common:messages' },
  [TAB_ROUTE.Saved]: { icon: 'Heart', label: 'common:saved' },
  [TAB_ROUTE.Listings]: { icon: 'Search', label: 'common:search' },
  [TAB_ROUTE.AddListing]: { icon: 'Plus', label: 'common:newAdvert' },
  [TAB_ROUTE.MyAccount]: { icon: 'User', label: 'common:profile' },
};

export const TabBar = ({ state, navigation, descriptors }: BottomTabBarProps) => {
  const { bottom } = useSafeAreaInsets();
  const focused = state.routes[state.index];
  const style = focused && StyleSheet.flatten(descriptors[focused.key]?.options.tabBarStyle);
  if (style && 'display' in style && style.display === 'none') return null;
  return (
    <View className="flex-row border-t bg-white" style={{ height: 60 + bottom / 2 }}>
      {state.routes.map((route, index) => {
        const press = () => {
          const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
          if (state.index !== index && !event.defaultPrevented) navigation.navigate(route.name);
        };
        const look = looks[route.name];
        return (
          <Pressable
            key={route.key}
            testID={`${route.name}-${index}`}
            onPress={press}
            className="flex-1 items-center justify-center"
          >
            {look && <BaseIcon name={look.icon} style={{ fontSize: 24 }} />}
            {look && <Text className="text-[10px] uppercase">{t(look.label)}</Text>}
          </Pressable>
        );
      })}
    </View>
  );
};
