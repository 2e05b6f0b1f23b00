import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { TitleHeader } from '@/navigation/TitleHeader';
import { AddBankDetailsScreen } from './bank-details/AddBankDetailsScreen';
import { BankDetailsErrorScreen } from './bank-details/BankDetailsErrorScreen';
import { PetPaymentPayV2Screen } from './pay-screen/PetPaymentPayV2Screen';
import { PAYMENTS_ROUTE } from './paymentsRoutes';
import { KycVerificationScreen } from './seller-verification/KycVerificationScreen';
import { PetPaymentSuccessV2Screen } from './success/PetPaymentSuccessV2Screen';
import { PetPaymentTermsV2Screen } from './terms/PetPaymentTermsV2Screen';
import { PetPaymentTermsWebScreen } from './terms/PetPaymentTermsWebScreen';

const Stack = createNativeStackNavigator();

const screens: RouteMappings<typeof PAYMENTS_ROUTE> = {
  [PAYMENTS_ROUTE.PaymentTermsV2]: { getComponent: () => PetPaymentTermsV2Screen },
  [PAYMENTS_ROUTE.PaymentTermsWebPage]: { getComponent: () => PetPaymentTermsWebScreen },
  [PAYMENTS_ROUTE.PayV2]: { getComponent: () => PetPaymentPayV2Screen },
  [PAYMENTS_ROUTE.PaymentSuccessV2]: { getComponent: () => PetPaymentSuccessV2Screen },
  [PAYMENTS_ROUTE.KycVerification]: { getComponent: () => KycVerificationScreen },
  [PAYMENTS_ROUTE.AddBankDetails]: { getComponent: () => AddBankDetailsScreen },
  [PAYMENTS_ROUTE.BankDetailsError]: { getComponent: () => BankDetailsErrorScreen },
};

/** Always opened at one of its screens. */
export const PaymentsStack = () => (
  <Stack.Navigator screenOptions={{ header: (props) => <TitleHeader {...props} isBare /> }}>
    {getScreens({ routes: PAYMENTS_ROUTE, routeMappings: screens, Navigator: Stack })}
  </Stack.Navigator>
);
