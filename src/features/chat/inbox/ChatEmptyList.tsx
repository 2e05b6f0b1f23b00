import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { Text } from '@/mobile-ui-library/text/Text';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { LISTINGS_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { openLink } from '@/services/links/openLink';
import { externalLinks } from '@/sites';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';

const { communicationArticle } = externalLinks;

/** A site without that article shows the word alone. */
const articleLink = communicationArticle ? (
  <Text
    role="link"
    className="text-action-primary underline"
    onPress={() => openLink(communicationArticle, { errorName: 'ChatEmptyListCommunicationArticleError' })}
  />
) : (
  <Text className="text-content-secondary" />
);

export const ChatEmptyList = ({ showUnreadOnly = false }: { showUnreadOnly?: boolean }) => {
  const navigation = useNavigation();
  const prefix = `chat:${showUnreadOnly ? 'emptyUnreadList' : 'emptyList'}`;
  return (
    <View className="flex-1 bg-surface-background p-300">
      <View className="items-center rounded-[16px] bg-surface-primary px-400 pt-300 pb-400">
        <BaseIcon svg name="Messages" width={160} height={160} />
        <TextH3PalmMedium role="heading" className="mt-300 text-center">
          {t(`${prefix}.header`)}
        </TextH3PalmMedium>
        <TextPStandard className="mt-200 text-center text-content-secondary">
          <RichText i18nKey={`${prefix}.description`} components={{ articleLink }} />
        </TextPStandard>
        <Button
          size="large"
          className="mt-400 self-stretch"
          onPress={() =>
            navigation.navigate(TAB_ROUTE.Listings, { screen: LISTINGS_ROUTE.ListingsAll, pop: true })
          }
        >
          {t(`${prefix}.button`)}
        </Button>
      </View>
    </View>
  );
};
