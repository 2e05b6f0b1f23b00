import { View } from 'react-native';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';

type Props = { promptText: string; linkText: string; onLinkPress: () => void };

/** Leads from signing in to signing up, and back. */
export const AuthFooterPrompt = ({ promptText, linkText, onLinkPress }: Props) => (
  <View className="items-center gap-100">
    <TextPStandard className="text-content-secondary">{promptText}</TextPStandard>
    <View className="flex-row items-center gap-200">
      <BaseIcon svg name="IconBigLeft" width={20} height={20} />
      <BaseLink text={linkText} onPress={onLinkPress} />
    </View>
  </View>
);
