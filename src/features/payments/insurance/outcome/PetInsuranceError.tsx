import { useEffect } from 'react';
import { View } from 'react-native';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { amplitude } from '@/services/analytics/amplitude';
import { openLink } from '@/services/links/openLink';
import { externalLinks } from '@/sites';
import { exists } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { TextLink } from '../../TextLink';

const usualText = 'petInsurance:insuranceError.text';

const components = {
  b: TextPCaptionSemiBold,
  agriaMoreInfoLink: (
    <TextLink
      className="text-error-dark underline"
      onPress={() =>
        openLink(externalLinks.agriaMoreInfoWithSourceLink, {
          errorName: 'PetInsuranceErrorMoreInfoLinkError',
        })
      }
    />
  ),
};

export const PetInsuranceError = ({ errorText }: { errorText?: string }) => {
  useEffect(() => {
    amplitude.insuranceActivationFailureSeen();
  }, []);
  // The server may know of failures that this version has no words for.
  const named = [`petInsurance:${errorText}`, `server:petInsurance.${errorText}`].find(exists);
  return (
    <View role="alert" className="mt-400 w-full rounded-[8px] bg-red-100 p-300">
      <TextPCaption>
        <RichText i18nKey={named ?? usualText} components={components} />
      </TextPCaption>
    </View>
  );
};
