import { addChatSignOutSteps } from '@/features/chat/addChatSignOutSteps';
import { setPushConfig } from '@/features/chat/callPushSettings';
import { setFirebaseListeners } from '@/features/chat/setFirebaseListeners';
import { followFavorites } from '@/features/listing-tile/knownFavorites';
import { followAdvertPages } from '@/features/listings/followAdvertPages';
import { prefetchListings } from '@/features/listings/prefetchListings';
import { readOnBoardingMark } from '@/features/onboarding/useOnBoardingShown';
import { loadFonts } from '@/mobile-ui-library/theme/loadFonts';
import { onceInFront } from '@/platform/appState';
import { mendPlatform } from '@/platform/mendPlatform';
import { provideRandomSource } from '@/platform/provideRandomSource';
import { splashScreen } from '@/platform/splashScreen';
import { amplitude } from '@/services/analytics/amplitude';
import { startSurveys } from '@/services/analytics/startSurveys';
import { initCrashLogging } from '@/services/crash/crashLogging';
import { startApolloClient } from '@/services/graphql/startApolloClient';
import { initOtel } from '@/services/logger/sendLog';
import { customerIOManager } from '@/services/marketing-messages/CustomerIOManager';
import { restoreSessionAtStart } from '@/services/session/sessionRestored';
import { readUpdateNeed } from '@/services/updates/codePushUpdateData';
import { marketplace, texts } from '@/sites';
import { setupTranslations } from '@/translations/i18n';
import { configureForE2ETests } from './e2eBuild';
import { followPerson } from './followPerson';
import { tryAgainOnReturn } from './tryAgainOnReturn';

/** What must stand before the first drawing, in this order. A site that the app doesn't know ends the start here. */
export const prepareStart = () => {
  provideRandomSource();
  mendPlatform();
  setupTranslations(marketplace.locale, texts, marketplace.name);
  configureForE2ETests();
  splashScreen.keep();
  readOnBoardingMark();
  readUpdateNeed();
  followPerson();
  followFavorites();
  followAdvertPages();
  addChatSignOutSteps();
  const apiClient = startApolloClient();
  // Android ends a run without screens at any moment: the refresh token, which works once, would be lost.
  onceInFront(() => {
    apiClient.then(restoreSessionAtStart).then(tryAgainOnReturn);
    prefetchListings();
  });
  loadFonts();
  amplitude.initialize();
  startSurveys();
  customerIOManager.initialize();
  initCrashLogging();
  initOtel();
  setPushConfig();
  setFirebaseListeners();
};
