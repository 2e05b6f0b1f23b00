import { useEffect } from 'react';
import { View } from 'react-native';
import { AlertText } from '@/mobile-ui-library/AlertText';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { amplitude } from '@/services/analytics/amplitude';
import { openLink } from '@/services/links/openLink';
import { externalLinks } from '@/sites';
import { exists, t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { withoutTags } from '@/translations/splitTags';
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
  const key = named ?? usualText;
  return (
    <View className="mt-400 w-full rounded-[8px] bg-red-100 p-300">
      <AlertText variant="p-caption" text={withoutTags(t(key))}>
        <RichText i18nKey={key} components={components} />
      </AlertText>
    </View>
  );
};
