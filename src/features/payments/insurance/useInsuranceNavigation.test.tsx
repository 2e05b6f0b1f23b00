import { createNavigationContainerRef, NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { ROOT_ROUTE } from '@/navigation/routes';
import { CONFIRM_COLLECTION_ROUTE } from '../paymentsRoutes';
import { useInsuranceNavigation } from './useInsuranceNavigation';
import { useNavigationOptions } from './useNavigationOptions';

const {
  NegotiationConfirmCollectionModal: CONFIRM,
  NegotiationConfirmCollectionPetInsuranceModal: INSURANCE,
} = CONFIRM_COLLECTION_ROUTE;
const Root = createNativeStackNavigator();
const Collection = createNativeStackNavigator();
const root = createNavigationContainerRef();
const Empty = () => null;

let mockPhoneBack: (() => void) | undefined;
jest.mock('@/platform/systemBack', () => ({
  onSystemBack: (takeOver: () => void) => {
    mockPhoneBack = takeOver;
    return () => {
      mockPhoneBack = undefined;
    };
  },
}));

let offerInsurance: () => void;
let goBack: () => void;
const Confirm = () => {
  const { navigateToActivateInsurance } = useInsuranceNavigation();
  const navigation = useNavigation();
  offerInsurance = () => navigateToActivateInsurance({ petPaymentId: 'p', listingSlug: 's' });
  goBack = () => navigation.getParent()?.goBack();
  return null;
};
const Insurance = () => {
  useNavigationOptions({ onSkip: () => {} });
  return null;
};
const ConfirmCollection = () => (
  <Collection.Navigator screenOptions={{ header: () => null }}>
    <Collection.Screen name={CONFIRM} component={Confirm} />
    <Collection.Screen name={INSURANCE} component={Insurance} />
  </Collection.Navigator>
);

const confirmCollection = async () => {
  render(
    <NavigationContainer ref={root}>
      <Root.Navigator>
        <Root.Screen name="Chat" component={Empty} />
        <Root.Screen name="Profile" component={Empty} />
        <Root.Screen name={ROOT_ROUTE.ConfirmCollection} component={ConfirmCollection} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await act(async () => root.navigate(ROOT_ROUTE.ConfirmCollection, { screen: CONFIRM }));
};

test.each<[string, (() => void)[], string]>([
  ['waits for the answer', [], INSURANCE],
  ['has gone back to the conversation', [() => goBack()], INSURANCE],
  ['has gone on from there', [() => goBack(), () => root.navigate('Profile' as never)], INSURANCE],
])('the insurance and who %s', async (_name, steps, expected) => {
  await confirmCollection();
  for (const step of steps) await act(async () => step());
  await act(async () => offerInsurance());
  expect(root.getCurrentRoute()?.name).toBe(expected);
});

test('the phone’s way back doesn’t end the offer', async () => {
  await confirmCollection();
  await act(async () => offerInsurance());
  await act(async () => mockPhoneBack?.());
  expect([typeof mockPhoneBack, root.getCurrentRoute()?.name]).toEqual(['function', INSURANCE]);
});
