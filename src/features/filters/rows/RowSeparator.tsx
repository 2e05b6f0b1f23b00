/*
 * Draws a thin horizontal line in the secondary border colour.
 */
import { View } from 'react-native';

export const RowSeparator = () => <View className="h-[1px] bg-border-secondary" />;
