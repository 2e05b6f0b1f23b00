import { View } from 'react-native';
import { FormScrollView } from '@/mobile-ui-library/form/FormScrollView';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { withLogic } from '@/navigation/withLogic';
import { openLink } from '@/services/links/openLink';
import { externalLinks } from '@/sites';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { IconDisc } from '../IconDisc';
import { TextLink } from '../TextLink';
import { EditInsuranceDataForm } from './form/EditInsuranceDataForm';
import { PetInsuranceConditions } from './form/PetInsuranceConditions';
import { useActivatePetInsurance } from './useActivatePetInsurance';
import { useNavigationOptions } from './useNavigationOptions';

const descriptionComponents = {
  moreInfoLink: (
    <TextLink
      onPress={() =>
        openLink(externalLinks.agriaMoreInfoLink, { errorName: 'ActivatePetInsuranceMoreInfoLinkError' })
      }
    />
  ),
};

const InsuranceView = (props: ReturnType<typeof useActivatePetInsurance>) => {
  const { isSending, action, skip, extraWarningKey, listingDataDob, isQueryLoading, numberOfPets } = props;
  useNavigationOptions({ onSkip: skip });
  if (isQueryLoading) {
    return (
      <View className="flex-1 items-center justify-center bg-surface-primary">
        <Spinner size="large" />
      </View>
    );
  }
  return (
    <FormScrollView className="flex-1 bg-surface-primary" contentContainerClassName="px-300 pt-200 pb-500">
      <IconDisc icon="Umbrella" />
      <TextH2PalmBig role="heading" className="mt-300 mb-200">
        {t('petInsurance:dataCollection.header')}
      </TextH2PalmBig>
      <TextPStandard>
        <RichText i18nKey="petInsurance:dataCollection.description-1" components={descriptionComponents} />
      </TextPStandard>
      <TextPCaption className="mt-200 mb-350 text-content-secondary">
        {t('petInsurance:dataCollection.description-2')}
      </TextPCaption>
      <EditInsuranceDataForm
        key={numberOfPets}
        isLoading={isSending}
        initialPetDateOfBirth={listingDataDob}
        numberOfPets={numberOfPets}
        onSubmit={action}
      />
      <PetInsuranceConditions extraWarningKey={extraWarningKey} />
    </FormScrollView>
  );
};

export const ActivatePetInsuranceScreen = withLogic(useActivatePetInsurance, InsuranceView);
