import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Config } from '@/config/Config';
import { HeaderInfoMenuButton } from './HeaderInfoMenuButton';
import { NavigationBackButton } from './NavigationBackButton';

export type CustomHeaderProps = { hideBackButton?: boolean; showInfoButton?: boolean };

export const CustomHeader = ({ hideBackButton = false, showInfoButton = false }: CustomHeaderProps) => {
  const { top } = useSafeAreaInsets();
  return (
    <View className="bg-white pb-[4px]" style={{ paddingTop: top }}>
      <View className="h-[44px] flex-row items-center px-[12px]">
        <View className="flex-1 items-start">{!hideBackButton && <NavigationBackButton />}</View>
        <View className="flex-1 items-center">
          <Text>{Config.APP_TITLE}</Text>
        </View>
        <View className="flex-1 items-end">{showInfoButton && <HeaderInfoMenuButton />}</View>
      </View>
    </View>
  );
};
