import { ScrollView, View } from 'react-native';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useNativeStackNavigatorOptions } from '@/navigation/useNativeStackNavigatorOptions';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { IconDisc } from '../IconDisc';
import { useInsuranceNavigation } from '../insurance/useInsuranceNavigation';
import { NumberedText } from '../NumberedText';
import type { ConfirmCollectionRouteParams } from '../paymentsRoutes';
import { BackButton } from './BackButton';
import { petRehomingConfirmedAmplitudeEvent } from './collectionEvents';
import { useNegotiationConfirmCollection } from './useNegotiationConfirmCollection';

type Logic = ReturnType<typeof useNegotiationConfirmCollection>;

const tones = { Accept: 'yes', QuestionMark: 'question', Warning: 'warning' } as const;

const UnderAgeText = ({ translations, subheadingI18nValues }: Logic) => (
  <>
    <TextPStandard className="text-error-dark">
      {translations.subheading && (
        <RichText
          i18nKey={translations.subheading}
          values={subheadingI18nValues ?? undefined}
          components={{ b: <TextH6SemiBold className="text-error-dark" /> }}
        />
      )}
    </TextPStandard>
    {translations.warningMessage && (
      <TextPStandard className="mt-350 text-content-secondary">
        {t(translations.warningMessage).replace(/\r ?/g, '\n')}
      </TextPStandard>
    )}
  </>
);

const StepText = ({ logic }: { logic: Logic }) => {
  const { translations, icon, isPetUnderAgeModalShown, subheadingI18nValues } = logic;
  return (
    <ScrollView contentContainerClassName="grow justify-center px-400 pb-400">
      <IconDisc icon={icon.name} tone={tones[icon.name]} className="self-center" />
      <TextH2PalmBig
        role="heading"
        className={`mt-350 mb-400 text-center ${isPetUnderAgeModalShown ? 'text-error-dark' : ''}`}
      >
        {t(translations.heading)}
      </TextH2PalmBig>
      {subheadingI18nValues ? (
        <UnderAgeText {...logic} />
      ) : (
        translations.subheading && (
          <NumberedText text={t(translations.subheading)} components={{ b: TextH6SemiBold }} />
        )
      )}
    </ScrollView>
  );
};

export const NegotiationConfirmCollectionModal = () => {
  useNativeStackNavigatorOptions({ title: '', headerLeft: () => <BackButton shouldDismissModal /> });
  const dismiss = useDismissModalScreen();
  const params = useUnwrapParams<ConfirmCollectionRouteParams>();
  const { petPaymentId, numberOfPets, listingSlug = '', metadata = {} } = params;
  const { navigateToActivateInsurance, navigateToCollectionSuccess } = useInsuranceNavigation();
  const logic = useNegotiationConfirmCollection({
    ...params,
    marketplace,
    notification: useNotification(),
    isActionEnabled: useFeatureFlag(FeatureFlags.ChatNegotiationConfirmCollection),
    onEligibilityResponse: (answer) => {
      petRehomingConfirmedAmplitudeEvent({ marketplace, metadata });
      if (!petPaymentId || !answer?.isEligible) return navigateToCollectionSuccess();
      navigateToActivateInsurance({
        petPaymentId,
        numberOfPets,
        listingSlug,
        extraWarningKey: answer.warning ?? undefined,
      });
    },
  });
  const { translations, isPetUnderAgeModalShown, disabledSubmit, loading, handleClick } = logic;

  return (
    <View className="flex-1 bg-surface-primary">
      <StepText logic={logic} />
      <ButtonBar isStacked isBare>
        <Button
          size="large"
          // What the app advises is the filled one.
          variant={isPetUnderAgeModalShown ? 'tertiary' : 'primary'}
          testID="negotiation-confirm-collection-modal-button"
          disabled={disabledSubmit}
          loading={loading}
          onPress={handleClick}
        >
          {t(translations.button)}
        </Button>
        <Button
          size="large"
          variant={isPetUnderAgeModalShown ? 'primary' : 'ghost-primary'}
          testID="negotiation-confirm-collection-modal-back-button"
          disabled={disabledSubmit}
          loading={loading}
          onPress={dismiss}
        >
          {t(translations.backButton)}
        </Button>
      </ButtonBar>
    </View>
  );
};
