import { View } from 'react-native';
import { logo as Logo } from '@/sites';

export const HeaderLogo = () => (
  <View className="items-center">
    <Logo height={36} />
  </View>
);
