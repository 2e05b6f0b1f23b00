/*
 * Gives the location search a screen of its own, which starts from the `location` in the route's
 * parameters. The picked place travels back through `handBackParams`, so no callback for it is
 * needed among the parameters.
 */
import { View } from 'react-native';
import { LocationSearch } from '@/mobile-ui-library/LocationSearch';
import { useHandBack } from '@/navigation/useHandBack';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import type { LocationSearchParams } from '../myAccountParams';

/** Picks an address for the screen beneath, which gets it as its parameter `location`. */
export const MyAccountLocationSearch = () => {
  const { location, onBlur } = useUnwrapParams<LocationSearchParams>();
  const { handBackParams } = useHandBack();
  return (
    <View className="flex-1 bg-surface-primary p-300">
      <LocationSearch
        defaultLocation={location}
        onBlur={onBlur}
        onPress={(picked) => handBackParams({ location: picked })}
      />
    </View>
  );
};
