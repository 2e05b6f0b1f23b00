import '../../scripts/tests/nativeViews';
import 'react-native-gesture-handler/jestSetup';
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter } from 'react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';
import { Config } from '@/config/Config';
import { findNameless } from '../../scripts/tests/talkBack';
import { prepareStart } from './prepareStart';
import { Root } from './Root';

const { defaultFlags } = require('../../local-services/flag-service/defaultFlags');
const { marketplaceApi } = require('../../local-services/marketplace-api/marketplaceApi');
const { makeWorld } = require('../../local-services/world/makeWorld');
const mockFlags = defaultFlags('brindlewick');

// Journeys play in a browser. Here the app runs as the phone has it: its own files, React Native's own views.

// Nothing is laid out here, and a list of cards without a height would draw them all.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const box = (height: number) => () => ({ x: 0, y: 0, width: 390, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(650),
    measureFirstChildLayout: box(0),
    measureItemLayout: box(500),
  };
});
jest.mock('@/platform/VideoSurface', () => ({ VideoSurface: 'VideoSurface' }));
jest.mock('@/platform/flagClient', () => ({
  createFlagClient: () => ({
    on: () => {},
    start: async () => {},
    isEnabled: (name: string) => mockFlags[name] === true,
    getVariant: () => ({ name: 'disabled', enabled: false }),
    getAllToggles: () => Object.keys(mockFlags),
    getContext: () => ({}),
    setContextField: () => {},
    updateContext: async () => {},
  }),
}));
const mockLinks = { follow: async (_link: string) => {} };
jest.mock('@/platform/incomingLinks', () => ({
  incomingLinks: {
    getInitial: async () => null,
    onLink: (listener: typeof mockLinks.follow) => {
      mockLinks.follow = listener;
      return () => {};
    },
  },
}));
const mockNetwork = { isConnected: false, tell: new Set<() => void>() };
jest.mock('@/platform/network', () => ({
  subscribeToNetwork: (listener: (state: { isConnected: boolean }) => void) => {
    const tell = () => listener({ isConnected: mockNetwork.isConnected });
    mockNetwork.tell.add(tell);
    tell();
    return () => mockNetwork.tell.delete(tell);
  },
}));
jest.mock('@/platform/notifications', () => ({
  notifications: {
    onBackgroundEvent: () => {},
    onForegroundEvent: () => () => {},
    getInitial: async () => undefined,
  },
}));
jest.mock('@/platform/push', () => ({ push: { setBackgroundHandler: () => {}, onMessage: () => () => {} } }));
jest.mock('@/platform/splashScreen', () => ({ splashScreen: { keep: () => {}, hide: () => {} } }));
jest.mock('@/platform/startIsOver', () => ({
  startIsOver: () => new Promise(() => {}),
  firstScreenIsShown: async () => {},
  firstScreenIsFilled: () => {},
}));
jest.mock('@/platform/updates', () => require('@/platform/updates.web'));
jest.mock('@/platform/windowMetrics', () => ({
  windowMetrics: {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 24, bottom: 48, left: 0, right: 0 },
  },
}));

const keyboard = (event: string, screenY: number) =>
  act(async () => {
    DeviceEventEmitter.emit(event, { endCoordinates: { screenX: 0, screenY, width: 390, height: 0 } });
  });
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

const selectedTab = () => screen.getByRole('tab', { selected: true }).props.testID;
/** Presses the phone's own button, and says where that leads. */
const goBack = async () => {
  const leave = jest.spyOn(BackHandler, 'exitApp').mockReset();
  await act(async () => {
    DeviceEventEmitter.emit('hardwareBackPress');
  });
  return leave.mock.calls.length > 0 ? 'out of the app' : selectedTab();
};

/** They end the app on a phone, though a browser shows them. */
const textsOutsideOfText = (node: ReactTestRendererNode, isInText = false): string[] => {
  if (typeof node === 'string') return isInText ? [] : [node];
  return (node.children ?? []).flatMap((child) => textsOutsideOfText(child, node.type === 'Text'));
};
const expectFitForPhone = () => {
  const shown = [screen.toJSON() ?? []].flat();
  expect(shown.flatMap((node) => textsOutsideOfText(node))).toEqual([]);
  expect(findNameless(shown)).toEqual([]);
};

test('a new person gets to the adverts once there is a network, opens one, the filters, signs in, and back leads to them and out', async () => {
  configure({ asyncUtilTimeout: 30000 });
  const world = makeWorld('brindlewick');
  globalThis.fetch = async (input, init) => {
    // As Expo's fetch says it.
    if (!mockNetwork.isConnected) throw new TypeError('fetch failed: Unable to resolve host "api.example"');
    return marketplaceApi(new Request(input, init), world);
  };
  prepareStart();
  render(<Root />);

  await press('Skip all');
  await press('Skip for now');
  await screen.findByText(/^We can’t reach the server/);
  await act(async () => {
    mockNetwork.isConnected = true;
    for (const tell of mockNetwork.tell) tell();
  });
  await screen.findByText('Boosted Adverts');
  const tabs = () => screen.queryAllByRole('tab').length;
  await keyboard('keyboardDidShow', 500);
  expect(tabs()).toBe(0);
  await keyboard('keyboardDidHide', 844);
  expect(tabs()).toBe(5);
  const [card] = await screen.findAllByRole('link');
  if (card) fireEvent.press(card);
  await screen.findByText('Litter details');
  expectFitForPhone();
  fireEvent.press(screen.getByTestId('navigation-back-button'));

  fireEvent.press(await screen.findByTestId('search-bar-filters-button'));
  await screen.findByText('Keyword');
  expectFitForPhone();
  fireEvent.press(await screen.findByTestId('filters-show-results-button'));

  await screen.findByText('Boosted Adverts');
  expect(await goBack()).toBe('out of the app');

  fireEvent.press(await screen.findByRole('tab', { name: 'Saved' }));
  await press('Login');
  fireEvent.changeText(await screen.findByTestId('email-input'), 'buyer@demo.example');
  fireEvent.changeText(screen.getByTestId('password-input'), 'Demo1234!');
  expectFitForPhone();
  fireEvent.press(screen.getByTestId('login-press'));
  await waitFor(() => expect(selectedTab()).toBe('Saved-1'));
  const ways = [await goBack(), await goBack()];
  await act(() => mockLinks.follow(`https://${Config.APP_LINK_URL}/classifieds/any/`));
  ways.push(await goBack(), await goBack());
  expect(ways).toEqual(['Listings-2', 'out of the app', 'Listings-2', 'out of the app']);
  screen.unmount();
  // Most of it is reading the app's code: a busy machine needs its time.
}, 180_000);
