/*
 * Checks the strip for paying by PIN as buyers and sellers see it, then the explanation for a
 * seller who isn't set up, and last the conversion of a price. The strip is drawn inside the
 * providers it needs, with English texts, and compared by what can be read on it.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { LoaderOverlayProvider } from '@/mobile-ui-library/loader/LoaderOverlayProvider';
import { amplitude } from '@/services/analytics/amplitude';
import { FeatureStorageContext } from '@/services/flags/FeatureContextController';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import type { ChatChannelCustomData } from '@/shared-common/ChatChannelCustomData';
import { NegotiationStatus } from '@/shared-common/schema.generated';
import { setupTranslations } from '@/translations/i18n';
import { PayByPinSellerNonEligibleButton } from './reserve/PayByPinSellerNonEligibleButton';
import { StreamChatChannelHeaderPayByPin } from './StreamChatChannelHeaderPayByPin';
import { transformListingForPayByPin } from './strip/transformListingForPayByPin';

const Stack = createNativeStackNavigator();
/**
 * The empty link gives no results and sends nothing, so the tests need no server.
 */
const client = new ApolloClient({ link: ApolloLink.empty(), cache: new InMemoryCache() });
/**
 * Has no price on purpose: the last test adds one and also checks what comes out without it.
 */
const listing = { id: 'l-1', slug: 'beagles', title: 'Beagles', userId: 'seller' };
const reserved = 'You reserved this pet. For rehoming details go to My Pets';
const negotiation = (status: NegotiationStatus) => ({ startedAt: 'today', details: { status } });

/**
 * In order: the name of the case, who is looking, what differs from the usual channel data,
 * whether the seller is eligible, and the texts expected on the strip.
 */
type Case = [string, string, Partial<ChatChannelCustomData>, boolean | undefined, (string | RegExp)[]];

test.each<Case>([
  ['the buyer reserves', 'buyer', {}, true, ['Reserve']],
  ['a frozen conversation takes no money', 'buyer', { frozen: true }, true, ['Reserve']],
  ['the seller has nothing to do', 'seller', {}, true, []],
  ['who has bought the pet', 'buyer', { payByPinPurchasedByUserId: 'buyer' }, true, [reserved, 'My Pets']],
  ['who comes too late', 'buyer', { payByPinPurchasedByUserId: 'another' }, true, []],
  [
    'a reservation is under way',
    'buyer',
    { negotiation: negotiation(NegotiationStatus.Requested) },
    true,
    [],
  ],
  ['one has ended', 'buyer', { negotiation: negotiation(NegotiationStatus.Refunded) }, true, ['Reserve']],
  ['no pet', 'buyer', { pet: undefined }, true, []],
  ['a seller who is not set up', 'buyer', {}, undefined, ['Reserve']],
])('%s', (_name, currentUserId, data, isPayByPinEligible, expected) => {
  setupTranslations('en');
  const members = {
    seller: { user: { id: 'seller', isPayByPinEligible } },
    buyer: { user: { id: 'buyer' } },
  };
  // The data of the case is spread last so that it wins over the defaults. That is how { pet:
  // undefined } takes the pet away.
  const channel = { id: 'c-1', data: { listing, pet: { id: 'p-1' }, ...data }, state: { members } };
  const { queryAllByRole, queryAllByText, queryByTestId } = render(
    <ApolloProvider client={client}>
      <LoaderOverlayProvider>
        <FeatureStorageContext value={{ [FeatureFlags.ChatPayByPin]: 'true' }}>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Chat">
                {() => <StreamChatChannelHeaderPayByPin channel={channel} currentUserId={currentUserId} />}
              </Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </FeatureStorageContext>
      </LoaderOverlayProvider>
    </ApolloProvider>,
  );
  // The pattern matches any text that isn't empty, so the list must be complete and in order: one
  // text too many fails as well as one missing.
  expect(queryAllByText(/./).map(({ props }) => props.children)).toEqual(expected);
  // Only the frozen case expects a disabled button. It still shows 'Reserve', but it can't be
  // pressed.
  expect(queryAllByRole('button', { disabled: true })).toHaveLength(data.frozen ? 1 : 0);
  const explains = queryByTestId('pay-by-pin-seller-non-eligible-button') !== null;
  // The explaining button belongs on a strip that shows something for a seller who isn't eligible.
  // With ['Reserve'] and undefined this is true; with an empty strip it is false whatever the
  // seller's state.
  expect(explains).toBe(expected.length > 0 && !isPayByPinEligible);
});

test('whoever presses "Reserve" too early reads why it doesn’t work yet', () => {
  setupTranslations('en');
  // The empty mock keeps the event from being sent and lets the test count it.
  const told = jest.spyOn(amplitude, 'viewedPayByPinSellerNonEligible').mockImplementation();
  // The provider draws its children only once it knows the insets. No native side measures them in
  // a test, so they are given here.
  const initialMetrics = {
    frame: { x: 0, y: 0, width: 400, height: 800 },
    insets: { top: 0, right: 0, bottom: 0, left: 0 },
  };
  const { getByText, queryByText } = render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <PayByPinSellerNonEligibleButton />
    </SafeAreaProvider>,
  );
  const reason = 'This breeder isn’t set up for this option yet';
  expect(queryByText(reason)).toBeNull();
  fireEvent.press(getByText('Reserve'));
  expect(getByText(reason)).toBeTruthy();
  // Counted after the press: the event goes out once, when the reason is shown.
  expect(told).toHaveBeenCalledTimes(1);
  fireEvent.press(getByText('OK'));
  expect(queryByText(reason)).toBeNull();
});

// 120050 cents become 1200.5. A listing without a price must stay without one, not turn into zero
// or NaN.
test('the price of a conversation comes in cents', () => {
  const { generalInformation } = transformListingForPayByPin({ ...listing, price: { value: 120050 } });
  expect(generalInformation?.price?.amount).toBe(1200.5);
  expect(transformListingForPayByPin(listing).generalInformation?.price).toBeUndefined();
});
