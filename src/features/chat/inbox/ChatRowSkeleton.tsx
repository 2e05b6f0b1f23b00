import { View } from 'react-native';

const bone = 'rounded-[4px] bg-surface-secondary';

/** Enough for the highest phones. */
export const SKELETON_ROWS = 8;

/** The shape of a conversation's row. */
export const ChatRowSkeleton = () => (
  <View
    testID="channel-preview-skeleton"
    className="min-h-[92px] flex-row items-center gap-250 border-border-secondary border-b-2 bg-surface-primary px-300"
  >
    <View className={`${bone} size-900`} />
    <View className="flex-1 gap-200">
      <View className={`${bone} h-250 w-3/5`} />
      <View className={`${bone} h-200 w-2/5`} />
      <View className={`${bone} h-250 w-4/5`} />
    </View>
  </View>
);
