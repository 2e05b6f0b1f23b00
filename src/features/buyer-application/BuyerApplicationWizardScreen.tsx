import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useIsMounted } from '@/mobile-ui-library/useIsMounted';
import { ROOT_ROUTE, STREAM_CHAT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import type { BuyerApplicationWizardRouteParams } from './buyerApplicationWizardRoutes';
import { buyerProfileSentAmplitudeEvent } from './wizard/applicationEvents';
import { makeBuyerApplicationWizardMetadata } from './wizard/makeBuyerApplicationWizardMetadata';
import { BuyerApplicationWizardOptionalIntro } from './wizard/steps/BuyerApplicationWizardOptionalIntro';
import { BuyerApplicationWizardStep } from './wizard/steps/BuyerApplicationWizardStep';
import { useBuyerApplicationWizard } from './wizard/useBuyerApplicationWizard';
import { useIsListingEligibleForBenefit } from './wizard/useIsListingEligibleForBenefit';

/** The wizard has slid away by then. */
const CONVERSATION_DELAY = 300;

/** Leaves the wizard for the conversation, with the list of conversations beneath it. */
const useOpenConversation = (channelId?: string) => {
  const navigation = useNavigation();
  const dismiss = useDismissModalScreen();
  const isMounted = useIsMounted();
  return () => {
    // Whoever has closed the wizard meanwhile stays where they are.
    if (!isMounted()) return;
    dismiss();
    const target = { screen: STREAM_CHAT_ROUTE.StreamChatChannel, initial: false, params: { channelId } };
    setTimeout(
      () =>
        navigation.navigate(
          ROOT_ROUTE.MainApp,
          { screen: TAB_ROUTE.StreamChat, params: target },
          { pop: true },
        ),
      CONVERSATION_DELAY,
    );
  };
};

/** What a buyer tells of themselves before the first message about a litter. */
export const BuyerApplicationWizardScreen = () => {
  const navigation = useNavigation();
  const notification = useNotification();
  const { listing, channelId } = useUnwrapParams<BuyerApplicationWizardRouteParams>();
  const isListingEligibleForBenefit = useIsListingEligibleForBenefit({ listingId: listing?.id ?? '' });
  const [isIntroShown, setIsIntroShown] = useState(!marketplace.buyerApplicationWizard.isRequired);
  const openConversation = useOpenConversation(channelId);
  const { currentStep, loading, submitting, ...wizard } = useBuyerApplicationWizard({
    category: listing?.category,
    listingId: listing?.id ?? '',
    notification,
    marketplace,
    onCancel: () => navigation.goBack(),
    onSuccess: ({ userQuestionnaire }) => {
      if (listing && userQuestionnaire) {
        buyerProfileSentAmplitudeEvent({ questionnaire: userQuestionnaire, listing });
      }
      openConversation();
    },
  });

  if (isIntroShown) {
    return (
      <BuyerApplicationWizardOptionalIntro
        onAnswerQuestions={() => setIsIntroShown(false)}
        onSendMessage={openConversation}
      />
    );
  }
  const isBusy = loading || submitting || !currentStep;
  return (
    <View className="flex-1 bg-surface-primary">
      {currentStep && !loading && (
        // Stays while it is sent: after a failure everything stands as it was left.
        <View className="flex-1" aria-hidden={isBusy} {...{ inert: isBusy }}>
          <BuyerApplicationWizardStep
            {...wizard}
            step={currentStep}
            metadata={makeBuyerApplicationWizardMetadata({ listing, isListingEligibleForBenefit, t })}
          />
        </View>
      )}
      {isBusy && (
        <View className="absolute inset-0 items-center justify-center bg-surface-primary">
          <Spinner size="large" colorClassName="accent-brand" />
        </View>
      )}
    </View>
  );
};
