import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { openLink } from '@/services/links/openLink';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { TextLink } from '../../TextLink';
import { getInsurerPage } from './getInsurerPage';

const components = {
  b: TextPCaptionSemiBold,
  freeProductLink: (
    <TextLink
      onPress={() =>
        openLink(getInsurerPage('/dog-insurance/'), { errorName: 'PetInsuranceFreeProductLinkError' })
      }
    />
  ),
  termsLink: (
    <TextLink
      onPress={() =>
        openLink(getInsurerPage('/terms-and-conditions/'), { errorName: 'PetInsuranceTermsLinkError' })
      }
    />
  ),
};

export const PetInsuranceConditions = ({ extraWarningKey }: { extraWarningKey?: string }) => (
  <View className="mt-400 gap-200 rounded-[8px] bg-surface-background p-300">
    <BaseIcon svg name="AgriaLogo" width={80} height={32} />
    <TextPCaption>
      {extraWarningKey && `${t(extraWarningKey)} `}
      <RichText i18nKey="petInsurance:dataCollection.agriaText" components={components} />
    </TextPCaption>
    <TextPCaption className="text-[10px] text-content-secondary">
      {t('petInsurance:dataCollection.ostrellText')}
    </TextPCaption>
  </View>
);
