import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { ScrollView, View } from 'react-native';
import { UserAvatar } from '@/mobile-ui-library/avatar/UserAvatar';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { MY_ACCOUNT_ROUTE, ROOT_ROUTE, SAVED_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { useMyAdvertsRedirectToWeb } from '@/navigation/useMyAdvertsRedirectToWeb';
import { useRedirect } from '@/navigation/useRedirect';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { logger } from '@/services/logger/logger';
import { useLogout } from '@/services/session/useLogout';
import { useUserFromToken } from '@/services/session/userFromToken';
import { isBreederOrFeaturedBreeder } from '@/services/user/isBreeder';
import { UserStateContext } from '@/services/user/userContexts';
import { getPublicName } from '@/shared-frontend/users/getPublicName';
import { t } from '@/translations/i18n';
import { ListItem } from './ListItem';

/** The way to everything that is one's own, and out. */
export const MyAccountMenu = () => {
  const navigation = useNavigation();
  const { user } = useContext(UserStateContext);
  const pin = useUserFromToken()?.pin;
  const isProfileNew = useFeatureFlag(FeatureFlags.MyProfileMenuNewBadgeEnabled);
  const openMyAdverts = useMyAdvertsRedirectToWeb();
  const { welcomePageRedirect } = useRedirect();
  const logout = useLogout();

  const openProfile = () => user && navigation.navigate(MY_ACCOUNT_ROUTE.User, { userId: user.id });
  const openFavorites = () =>
    navigation.navigate(ROOT_ROUTE.MainApp, {
      screen: TAB_ROUTE.Saved,
      params: { screen: SAVED_ROUTE.FavoriteListings, pop: true },
    });
  const signOut = () => {
    logout().catch((error) => logger.recordError(error, 'LogoutError'));
    welcomePageRedirect({ resetRoutes: true });
  };

  return (
    <ScrollView className="flex-1 bg-surface-primary" contentContainerClassName="p-300">
      <View className="mb-300 flex-row items-center gap-300">
        <UserAvatar profileImage={user?.profileImage} size="l" />
        <View className="flex-1">
          <TextPCaption className="text-content-secondary">{t('myAccount:welcomeBack')},</TextPCaption>
          <TouchableOpacity role="button" disabled={!user} onPress={openProfile}>
            <TextH3PalmMedium numberOfLines={2}>{getPublicName(user) || '-'}</TextH3PalmMedium>
          </TouchableOpacity>
        </View>
      </View>
      {pin && (
        <View className="mb-200 flex-row gap-100" testID="user-pin-display">
          <TextPStandard>{t('header:yourPin')}</TextPStandard>
          <TextH6SemiBold>{pin}</TextH6SemiBold>
        </View>
      )}
      <ListItem
        text={t('myAccount:menuLinks.myProfile')}
        onPress={() => navigation.navigate(MY_ACCOUNT_ROUTE.Settings, { location: undefined })}
      />
      <ListItem text={t('myAccount:menuLinks.myAdverts')} onPress={openMyAdverts} />
      <ListItem
        text={t('myAccount:menuLinks.myBreederProfile')}
        onPress={() =>
          navigation.navigate(MY_ACCOUNT_ROUTE.MyProfile, { profileUpdateRoute: 'Profile Settings' })
        }
        showNewBadge={isProfileNew && isBreederOrFeaturedBreeder(user)}
      />
      <ListItem text={t('myAccount:menuLinks.myFavoriteAdverts')} onPress={openFavorites} />
      <ListItem
        text={t('myAccount:menuLinks.mySavedSearches')}
        onPress={() => navigation.navigate(MY_ACCOUNT_ROUTE.SavedSearches)}
      />
      <ListItem text={t('header:logout')} testID="logout-button" onPress={signOut} />
    </ScrollView>
  );
};
