import { View } from 'react-native';

export const RowSeparator = () => <View className="h-[2px] bg-border-secondary" />;
