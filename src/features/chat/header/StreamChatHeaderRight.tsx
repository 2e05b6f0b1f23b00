import { View } from 'react-native';
import { StreamChatMenuButton } from '../menu/StreamChatMenuButton';

type Props = { memberId: string; canShowVideoCallTooltip: boolean };

/** What one can do with the other: the menu. */
export const StreamChatHeaderRight = ({ memberId }: Props) => (
  <View className="flex-row items-center">
    <StreamChatMenuButton memberId={memberId} />
  </View>
);
