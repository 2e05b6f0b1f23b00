/*
 * Draws the paywall that a buyer meets before writing about a listing, with the time left, the
 * benefits, the subscription and one button. withLogic pairs the view with
 * usePremiumFeatureScreenLogic, whose return type is also the type of the view's props, so the
 * view keeps no state of its own. Texts come from translation keys, and the b tags inside two of
 * them are rendered by the small components declared here.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH1PalmExtra } from '@/mobile-ui-library/text/TextH1PalmExtra';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { NavigationBackButton } from '@/navigation/NavigationBackButton';
import { useNativeStackNavigatorOptions } from '@/navigation/useNativeStackNavigatorOptions';
import { withLogic } from '@/navigation/withLogic';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { usePremiumFeatureScreenLogic } from './usePremiumFeatureScreenLogic';

type Tag = { children?: ReactNode };

/**
 * Replaces the b tag in the translated headline. It uses the same text component as the headline
 * around it, so emphasised words differ only in colour and case.
 */
const InHeadline = ({ children }: Tag) => (
  <TextH1PalmExtra className="text-brand uppercase">{children}</TextH1PalmExtra>
);
/**
 * The counterpart for the explanation, built on that text's own H3 style so that one sentence
 * doesn't mix two.
 */
const InExplanation = ({ children }: Tag) => (
  <TextH3PalmMedium className="text-brand uppercase">{children}</TextH3PalmMedium>
);

/**
 * Kept as keys and translated while rendering, because a t call out here would run only once, at
 * import. Each also serves as the React key of its row, so it may be listed only once.
 */
const benefits = ['buyerVas:benefits.contactFirst', 'buyerVas:benefits.standOut'];

/**
 * The time arrives as finished text and is an empty string when less than a minute is left. That
 * is falsy, so the badge then shows the premium label alone, without an empty text and a gap
 * before it.
 */
const PremiumFeature = ({
  premiumMessagingTimeLeft,
  ctaAction,
}: ReturnType<typeof usePremiumFeatureScreenLogic>) => {
  // The title is emptied because the page carries its own headline.
  useNativeStackNavigatorOptions({ title: '', headerLeft: () => <NavigationBackButton /> });

  // The content grows to at least the full height, so mt-auto pushes the subscription card and the
  // explanation to the bottom when there is room. ButtonBar lies outside the ScrollView and so
  // stays in reach however long the texts get.
  return (
    <View className="flex-1 bg-surface-primary">
      <ScrollView contentContainerClassName="grow gap-300 px-300 pt-250 pb-300">
        <View className="flex-row gap-200 self-start rounded-[4px] bg-brand px-200 py-50">
          {premiumMessagingTimeLeft ? (
            <TextPCaptionSemiBold className="text-content-invert">
              {premiumMessagingTimeLeft}
            </TextPCaptionSemiBold>
          ) : null}
          <TextPCaptionSemiBold className="text-content-invert">
            {t('buyerVas:subscription.premiumExclusive')}
          </TextPCaptionSemiBold>
        </View>
        <TextH1PalmExtra role="heading">
          <RichText i18nKey="buyerVas:subscription.premiumMessage" components={{ b: InHeadline }} />
        </TextH1PalmExtra>
        {benefits.map((key) => (
          <View key={key} className="flex-row gap-250">
            <BaseIcon svg name="Premium" width={24} height={24} color={colors['color-brand']} />
            <TextPStandard className="flex-1">{t(key)}</TextPStandard>
          </View>
        ))}
        <View className="mt-auto gap-100 rounded-[8px] bg-surface-background p-300">
          <TextH2PalmBig>
            {t('buyerVas:subscription.duration')}{' '}
            <TextH2PalmBig className="text-brand">{t('buyerVas:checkout.premiumTitle')}</TextH2PalmBig>
          </TextH2PalmBig>
          <TextPStandard className="text-content-secondary">
            {t('buyerVas:subscription.paymentType')}
          </TextPStandard>
        </View>
        <TextH3PalmMedium className="text-center">
          <RichText i18nKey="buyerVas:subscription.mobileExplanation" components={{ b: InExplanation }} />
        </TextH3PalmMedium>
      </ScrollView>
      <ButtonBar isBare>
        <Button size="large" className="flex-1" onPress={ctaAction}>
          {t('buyerVas:subscription.mobileAction')}
        </Button>
      </ButtonBar>
    </View>
  );
};

/** New adverts are open to premium members first. Says for how long, and where one becomes a member. */
export const PremiumFeatureScreen = withLogic(usePremiumFeatureScreenLogic, PremiumFeature);
