import { View } from 'react-native';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';

type Props = { title: string; subtitle?: string };

export const AuthHeader = ({ title, subtitle }: Props) => (
  <View className="items-center gap-200">
    <TextH2PalmBig role="heading" className="text-center">
      {title}
    </TextH2PalmBig>
    {subtitle ? (
      <TextPStandard className="text-center text-content-secondary">{subtitle}</TextPStandard>
    ) : null}
  </View>
);
