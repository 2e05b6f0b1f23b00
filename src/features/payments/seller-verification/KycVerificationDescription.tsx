import { ScrollView, View } from 'react-native';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH5Regular } from '@/mobile-ui-library/text/TextH5Regular';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { openRouteOnWeb } from '@/navigation/openRouteOnWeb';
import { openLink } from '@/services/links/openLink';
import { externalLinks, routing } from '@/sites';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { TextLink } from '../TextLink';
import { ActionButtons } from './ActionButtons';

type Props = {
  loading?: boolean;
  actionDisabled?: boolean;
  onActionPress?: () => void;
  onCancelPress?: () => void;
};

const descriptionComponents = {
  b: TextH6SemiBold,
  stripeTermsLink: (
    <TextLink onPress={() => openLink(externalLinks.stripeTerms, { errorName: 'StripeTermsLinkError' })} />
  ),
  stripePrivacyLink: (
    <TextLink
      onPress={() => openLink(externalLinks.stripePrivacyPolicy, { errorName: 'StripePrivacyLinkError' })}
    />
  ),
  paymentsSellerTerms: (
    <TextLink onPress={() => openRouteOnWeb(routing.petPaymentTerms, 'PetPaymentTermsLinkError')} />
  ),
};

export const KycVerificationDescription = ({
  loading,
  actionDisabled,
  onActionPress,
  onCancelPress,
}: Props) => (
  <View className="flex-1 bg-surface-primary">
    <ScrollView contentContainerClassName="grow items-center justify-center px-400 pb-400">
      <TextH5Regular role="heading" className="text-content-secondary">
        {t('petPayment:verification.header')}
      </TextH5Regular>
      <BaseIcon
        svg
        name="KYCVerification"
        width={164}
        height={160}
        style={{ marginTop: 16, marginBottom: 24 }}
      />
      <TextH2PalmBig role="heading" className="mb-250 text-center">
        {t('petPayment:verification.title')}
      </TextH2PalmBig>
      <TextPStandard className="text-center text-content-secondary">
        <RichText i18nKey="petPayment:verification.description" components={descriptionComponents} />
      </TextPStandard>
    </ScrollView>
    <ButtonBar isStacked isBare>
      <ActionButtons
        primaryTitle={t('petPayment:verification.confirmIdAndAccept')}
        primaryDisabled={actionDisabled}
        primaryLoading={loading}
        onPrimaryPress={onActionPress}
        cancelTitle={t('petPayment:verification.cancel')}
        onCancelPress={onCancelPress}
      />
    </ButtonBar>
  </View>
);
