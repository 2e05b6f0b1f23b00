import { BaseBackButton } from './BaseBackButton';

export const BackToChatButton = ({ onPress }: { onPress?: () => void }) => (
  <BaseBackButton titleKey="petPayment:common.goBackToChat" onPress={onPress} />
);
