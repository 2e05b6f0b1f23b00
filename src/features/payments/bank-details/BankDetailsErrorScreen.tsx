import { ScrollView, View } from 'react-native';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useNativeStackNavigatorOptions } from '@/navigation/useNativeStackNavigatorOptions';
import { withLogic } from '@/navigation/withLogic';
import { openLink } from '@/services/links/openLink';
import { externalLinks } from '@/sites';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { IconDisc } from '../IconDisc';
import { TextLink } from '../TextLink';

export const useBankDetailsErrorScreenLogic = () => ({ action: useDismissModalScreen() });

const bodyComponents = {
  SupportLink: (
    <TextLink
      onPress={() =>
        openLink(externalLinks.newSupportTicket, { errorName: 'BankDetailsErrorSupportLinkError' })
      }
    />
  ),
};
const paragraphs = [
  'petPayment:bankDetailsError.bodyParagraph1',
  'petPayment:bankDetailsError.bodyParagraph2',
];

const BankDetailsErrorView = ({ action }: ReturnType<typeof useBankDetailsErrorScreenLogic>) => {
  useNativeStackNavigatorOptions({
    title: t('petPayment:bankDetailsError.headerText'),
    headerLeft: () => null,
    headerBackVisible: false,
  });
  return (
    <View className="flex-1 bg-surface-primary">
      <ScrollView contentContainerClassName="grow items-center justify-center gap-300 px-400 py-400">
        <IconDisc icon="NotVerified" tone="warning" />
        <TextH2PalmBig role="heading" className="text-center">
          {t('petPayment:bankDetailsError.title')}
        </TextH2PalmBig>
        {paragraphs.map((key) => (
          <TextPStandard key={key} className="text-center text-content-secondary">
            <RichText i18nKey={key} components={bodyComponents} />
          </TextPStandard>
        ))}
      </ScrollView>
      <ButtonBar isStacked isBare>
        <Button size="large" testID="bank-details-error-dismiss-button" onPress={action}>
          {t('petPayment:bankDetailsError.buttonText')}
        </Button>
      </ButtonBar>
    </View>
  );
};

export const BankDetailsErrorScreen = withLogic(useBankDetailsErrorScreenLogic, BankDetailsErrorView);
