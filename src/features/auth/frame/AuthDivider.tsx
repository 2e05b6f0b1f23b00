import { View } from 'react-native';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';

const Line = () => <View className="h-[1px] flex-1 bg-border-secondary" />;

export const AuthDivider = ({ text }: { text: string }) => (
  <View className="w-full flex-row items-center gap-250">
    <Line />
    <TextPStandard className="text-content-secondary">{text}</TextPStandard>
    <Line />
  </View>
);
