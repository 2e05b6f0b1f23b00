import { useRoute } from '@react-navigation/native';
import { Text, View } from 'react-native';

/** Stands where a screen isn't built yet, and says so. */
export const EmptyPlace = () => (
  <View className="flex-1 items-center justify-center">
    <Text>{useRoute().name} isn't here yet.</Text>
  </View>
);
