import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { KycStartedSource, PAYMENTS_ROUTE } from '@/features/payments/paymentsRoutes';
import { Link } from '@/mobile-ui-library/Link';
import { NotificationBanner, NotificationBannerVariant } from '@/mobile-ui-library/NotificationBanner';
import { ROOT_ROUTE } from '@/navigation/routes';
import { useNow } from '@/platform/useNow';
import { UserStateContext } from '@/services/user/userContexts';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { banners, getIdVerificationBannerState } from './getIdVerificationBannerState';
import { sendIdvCompleteBannerSeenAmplitudeEvent } from './identityEvents';
import { useFetchUserIdentityStatus } from './useFetchUserIdentityStatus';

type Props = { containerStyle?: StyleProp<ViewStyle> };

/** For a screen whose `ListHeaderBackground` goes on below it: both are one grey. */
export const onHeaderBackground: ViewStyle = { backgroundColor: 'transparent', paddingBottom: 0 };

/** Tells for some days how the own identity check stands, and where a seller goes on from there. */
export const IdVerificationBanner = ({ containerStyle }: Props) => {
  const navigation = useNavigation();
  const { user } = useContext(UserStateContext);
  const { myIdVerificationStatus: status, myIdVerificationUpdatedAt: updatedAt } = useFetchUserIdentityStatus(
    {
      user,
    },
  );
  const type = useNow((now) => getIdVerificationBannerState(user, { status, updatedAt }, now).type);
  const state = banners[type];
  const isVerified = state.type === 'verified';
  // Who is paid by PIN has no bank account to set up, nor has anybody where the app takes no payments.
  const hasBankSetup = marketplace.payByPin?.isEnabled
    ? !user?.hasPaymentPin
    : marketplace.petPayments.isEnabled;
  const isHidden = isVerified && !hasBankSetup;

  const isSeen = isVerified && !isHidden;
  useEffect(() => {
    if (isSeen) sendIdvCompleteBannerSeenAmplitudeEvent();
  }, [isSeen]);

  if (state.type === 'none' || isHidden) return null;
  return (
    <View className="bg-surface-background p-300" style={containerStyle} testID={state.testId}>
      <NotificationBanner
        elevated
        variant={isVerified ? NotificationBannerVariant.Success : NotificationBannerVariant.Warning}
        title={t(state.headerTranslationKey)}
        message={t(state.messageTranslationKey)}
        suffix={
          state.type === 'verified' && (
            <Link
              testID="id-verification-kyc-cta"
              style={{ alignSelf: 'flex-start' }}
              onPress={() =>
                navigation.navigate(ROOT_ROUTE.Payments, {
                  screen: PAYMENTS_ROUTE.KycVerification,
                  params: { source: KycStartedSource.IdvCompleteBanner },
                })
              }
            >
              {t(state.ctaTranslationKey)}
            </Link>
          )
        }
      />
    </View>
  );
};
