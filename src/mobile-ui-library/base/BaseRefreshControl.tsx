import { RefreshControl, type RefreshControlProps } from 'react-native';
import { colors } from '../theme/theme';

export const BaseRefreshControl = ({ style, ...props }: RefreshControlProps) => (
  <RefreshControl
    colors={[colors['green-500']]}
    tintColor={colors['green-500']}
    {...props}
    style={[{ zIndex: 1 }, style]}
  />
);
