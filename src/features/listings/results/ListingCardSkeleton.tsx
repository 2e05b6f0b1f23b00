import { View } from 'react-native';

const Bone = ({ className }: { className: string }) => (
  <View className={`rounded-[4px] bg-surface-secondary ${className}`} />
);
const Rule = () => <View className="my-250 h-px bg-border-secondary" />;

/** A card's shape while the first results are on their way. */
export const ListingCardSkeleton = () => (
  <View className="overflow-hidden rounded-[8px] bg-surface-primary">
    <View className="aspect-4/3 rounded-[8px] bg-surface-secondary" />
    <View className="px-300 pt-250 pb-300">
      <View className="min-h-[40px] flex-row items-center justify-between">
        <View className="gap-200">
          <Bone className="h-300 w-[212px]" />
          <Bone className="h-[10px] w-[120px]" />
        </View>
        <Bone className="size-[40px] rounded-full" />
      </View>
      <Rule />
      <View className="flex-row gap-500">
        {['w-[56px]', 'w-[64px]', 'w-[60px]'].map((width) => (
          <View key={width} className="h-[40px] justify-around">
            <Bone className={`h-300 ${width}`} />
            <Bone className="h-[10px] w-[32px]" />
          </View>
        ))}
      </View>
      <Bone className="mt-250 mb-100 h-250 w-[290px]" />
      <Rule />
      <Bone className="h-250 w-[140px]" />
      <Bone className="mt-250 h-250 w-[180px]" />
    </View>
  </View>
);
