import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { icons } from '@/sites';
import { HeaderInfoMenuButton } from './HeaderInfoMenuButton';
import { NavigationBackButton } from './NavigationBackButton';

export type CustomHeaderProps = { hideBackButton?: boolean; showInfoButton?: boolean };

export const CustomHeader = ({ hideBackButton = false, showInfoButton = false }: CustomHeaderProps) => {
  const { top } = useSafeAreaInsets();
  const SmallLogo = icons.smallLogo;
  return (
    <View className="bg-surface-primary pb-100" style={{ paddingTop: top }}>
      <View className="h-[44px] flex-row items-center px-250">
        <View className="flex-1 items-start">{!hideBackButton && <NavigationBackButton />}</View>
        <View className="flex-1 items-center">
          <SmallLogo height={24} />
        </View>
        <View className="flex-1 items-end">{showInfoButton && <HeaderInfoMenuButton />}</View>
      </View>
    </View>
  );
};
