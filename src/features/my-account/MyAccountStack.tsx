import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { IdVerificationConfirmationScreen } from '@/features/id-verification/IdVerificationConfirmationScreen';
import { IdVerificationLandingScreen } from '@/features/id-verification/IdVerificationLandingScreen';
import { detailsScreens } from '@/features/listing-details/detailsScreens';
import { PetParentSelectBreedScreen } from '@/features/pet-parents/PetParentSelectBreedScreen';
import { PetParentUpsertScreen } from '@/features/pet-parents/PetParentUpsertScreen';
import { userScreen } from '@/features/public-profile/userScreen';
import { FavoriteAdvertsScreen } from '@/features/saved/FavoriteAdvertsScreen';
import { MyAccountSavedSearches } from '@/features/saved-searches/MyAccountSavedSearches';
import { generalHeaderOptions } from '@/navigation/generalHeaderOptions';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { MY_ACCOUNT_ROUTE } from '@/navigation/routes';
import { useSignInRequired } from '@/navigation/useSignInRequired';
import { EditBankDetailsScreen } from './EditBankDetailsScreen';
import { MyAccountMenu } from './MyAccountMenu';
import { MyAccountScreen } from './MyAccountScreen';
import { MyProfileScreen } from './MyProfileScreen';
import { MyAccountBreedsList } from './pickers/MyAccountBreedsList';
import { MyAccountLocationSearch } from './pickers/MyAccountLocationSearch';

const Stack = createNativeStackNavigator();
const modal: NativeStackNavigationOptions = { headerShown: false, presentation: 'modal' };
const firstScreenHeader = generalHeaderOptions({ hideBackButton: true, showInfoButton: true });

const screens: RouteMappings<typeof MY_ACCOUNT_ROUTE> = {
  ...detailsScreens,
  [MY_ACCOUNT_ROUTE.MyAccountMain]: { getComponent: () => MyAccountMenu, options: firstScreenHeader },
  [MY_ACCOUNT_ROUTE.MyProfile]: { getComponent: () => MyProfileScreen },
  [MY_ACCOUNT_ROUTE.Settings]: { getComponent: () => MyAccountScreen },
  [MY_ACCOUNT_ROUTE.FavoriteListings]: { getComponent: () => FavoriteAdvertsScreen },
  [MY_ACCOUNT_ROUTE.SavedSearches]: { getComponent: () => MyAccountSavedSearches },
  [MY_ACCOUNT_ROUTE.LocationSearch]: { getComponent: () => MyAccountLocationSearch },
  [MY_ACCOUNT_ROUTE.BreedsList]: { getComponent: () => MyAccountBreedsList },
  [MY_ACCOUNT_ROUTE.PetParentAdd]: { getComponent: () => PetParentUpsertScreen, options: modal },
  [MY_ACCOUNT_ROUTE.PetParentEdit]: { getComponent: () => PetParentUpsertScreen, options: modal },
  [MY_ACCOUNT_ROUTE.PetParentSelectBreed]: { getComponent: () => PetParentSelectBreedScreen, options: modal },
  [MY_ACCOUNT_ROUTE.User]: userScreen,
  [MY_ACCOUNT_ROUTE.EditBankDetails]: { getComponent: () => EditBankDetailsScreen },
  [MY_ACCOUNT_ROUTE.IdVerificationLanding]: { getComponent: () => IdVerificationLandingScreen },
  [MY_ACCOUNT_ROUTE.IdVerificationConfirmation]: { getComponent: () => IdVerificationConfirmationScreen },
};

export const MyAccountStack = () => {
  useSignInRequired();
  return (
    <Stack.Navigator screenOptions={generalHeaderOptions()}>
      {getScreens({ routes: MY_ACCOUNT_ROUTE, routeMappings: screens, Navigator: Stack })}
    </Stack.Navigator>
  );
};
