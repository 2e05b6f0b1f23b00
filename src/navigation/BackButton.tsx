import { BaseBackButton } from './BaseBackButton';

export const BackButton = ({ onPress }: { onPress?: () => void }) => (
  <BaseBackButton titleKey="common:goBack" onPress={onPress} />
);
