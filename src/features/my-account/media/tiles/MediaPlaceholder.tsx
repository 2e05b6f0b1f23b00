import { View } from 'react-native';

const tile = 'aspect-square max-w-[160px] flex-1 rounded-[8px] bg-surface-secondary';

/** Keeps the place of photos on their way, so that the text below them doesn't move under the fingers. */
export const MediaPlaceholder = ({ count = 4 }: { count?: number }) => (
  <View className="gap-250">
    {Array.from({ length: Math.ceil(count / 2) }, (_, row) => (
      <View key={row} className="flex-row gap-250">
        <View className={tile} />
        <View className={tile} />
      </View>
    ))}
  </View>
);
