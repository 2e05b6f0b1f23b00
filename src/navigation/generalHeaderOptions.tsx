import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { CustomHeader, type CustomHeaderProps } from './CustomHeader';

/** The app's own header in place of the navigator's. */
export const generalHeaderOptions = (props: CustomHeaderProps = {}): NativeStackNavigationOptions => ({
  header: () => <CustomHeader {...props} />,
  headerBackVisible: false,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: 'transparent' },
});
