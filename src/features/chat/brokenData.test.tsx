import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { LoaderOverlayProvider } from '@/mobile-ui-library/loader/LoaderOverlayProvider';
import type { ChatChannel } from '@/platform/chatClient';
import { FeatureStorageContext } from '@/services/flags/FeatureContextController';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { NegotiationStatus } from '@/shared-common/schema.generated';
import { getTrackingChannelProperties } from '@/shared-frontend/chat/getTrackingChannelProperties';
import { readChannelData } from '@/shared-frontend/chat/readChannelData';
import { readChatAnswer } from '@/shared-frontend/chat/readChatAnswer';
import { setupTranslations } from '@/translations/i18n';
import { getStreamChatClient } from './getStreamChatClient';
import { StreamChatChannelHeader } from './header/StreamChatChannelHeader';
import { StreamChatChannelListPreview } from './inbox/StreamChatChannelListPreview';
import { StreamChatSystemMessage } from './system-messages/StreamChatSystemMessage';

let mockChannel: ChatChannel;
jest.mock('@/platform/chatKit', () => ({
  MessageTimestamp: () => null,
  useChannelContext: () => ({ channel: mockChannel }),
  useChatContext: () => ({ client: mockChannel.getClient(), setActiveChannel: () => {} }),
  useTranslationContext: () => ({ t: String }),
  useStateStore: <T, U>(store: { getLatestValue: () => T }, select: (value: T) => U) =>
    select(store.getLatestValue()),
}));
const mockFaults: unknown[] = [];
jest.mock('@/platform/crashReports', () => ({
  crashReports: { report: (error: unknown) => mockFaults.push(error), setUser: () => {} },
}));

const at = '2026-03-10T14:05:00.000Z';
const price = { value: 95000, currency: 'GBP' };
const pet = { id: 'p-1', name: 'Bella', gender: 'pets.dogs.sex.female', price, depositAmount: price };
const seller = {
  id: 'seller',
  name: 'Ann',
  image: 'https://images.example/ann.jpg',
  online: true,
  idVerified: true,
  buyerVasMembership: true,
  kycVerified: true,
  isPayByPinEligible: true,
  marketerId: 'm-1',
};
const post = (custom_type: string | undefined, meta: Record<string, unknown>, text = '') => ({
  id: `${custom_type}`,
  type: custom_type ? 'system' : 'regular',
  custom_type,
  sorted_metaarray: Object.entries(meta).map(([key, value]) => ({ key, value })),
  text,
  user: { id: 'seller' },
  created_at: at,
});
const call = { initiatorId: 'buyer', receiverId: 'seller', duration: 75, callType: 'default' };
/** What the service itself writes. */
const address = { id: 'c-1', cid: 'messaging:c-1', type: 'messaging' };
const conversation = {
  channel: {
    customType: 'Listing',
    name: 'Bella',
    image: seller.image,
    frozen: false,
    last_message_at: at,
    listing: {
      id: 'l-1',
      slug: 'beagles',
      title: 'Beagles',
      userId: 'seller',
      status: 'Active',
      category: 'pets.dogs',
      type: 'pets.listingType.forSale',
      breed: 'pets.dogs.breed.beagle',
      dateOfBirth: at,
      price,
      hidePrice: false,
      depositAmount: price,
      numberOfMales: 2,
      numberOfFemales: 3,
      city: 'Frome',
    },
    pets: [pet],
    price,
    negotiation: {
      startedAt: at,
      initiatedBy: 'Buyer',
      details: {
        status: NegotiationStatus.Accepted,
        metadata: { amount: 90000, depositAmount: 9000, petPaymentId: 'pp-1', petPaymentStatus: 'Pending' },
      },
    },
    payByPinPurchasedByUserId: 'another',
  },
  members: [
    { user_id: 'seller', user: seller, shadow_banned: false },
    { user_id: 'buyer', user: { id: 'buyer', name: 'Ben' }, shadow_banned: false },
  ],
  messages: [
    post('BuyerApplicationSubmitted', { hasGarden: ['yes'], aboutYou: 'We live in Frome' }),
    post('PetContextSet', { PetName: 'Bella' }),
    post('PetContextChanged', {
      PetName: 'Bella',
      PetGender: pet.gender,
      NumberOfPets: 2,
      PreviousNumberOfPets: 1,
      NumberOfMales: 1,
      NumberOfFemales: 1,
      ProfileImage: seller.image,
    }),
    post('CallMissed', call),
    post('CallConducted', call),
    post('Accepted', { amount: 90000, isKycVerified: true, initiatedBy: 'Buyer', petName: 'Bella' }),
    post('Announcement', {}, 'Meet before you decide'),
    post(undefined, {}, 'Hello'),
  ],
  read: [{ user: seller, last_read: at, last_read_message_id: 'Accepted', unread_messages: 0 }],
};

type Path = readonly (number | string)[];
const pathsIn = (value: unknown, path: Path = []): Path[] => [
  path,
  ...(value && typeof value === 'object'
    ? Object.entries(value).flatMap(([name, part]) => pathsIn(part, [...path, name]))
    : []),
];
/** A copy in which something else stands there. */
const replace = (value: unknown, [name, ...rest]: Path, other: unknown): unknown => {
  if (name === undefined) return other;
  const copy = Array.isArray(value) ? [...value] : { ...(value as object) };
  Reflect.set(copy, name, replace(Reflect.get(copy, name), rest, other));
  return copy;
};
const others = [0, {}, [null]];

const apollo = new ApolloClient({ link: ApolloLink.empty(), cache: new InMemoryCache() });
const flags = Object.fromEntries(Object.values(FeatureFlags).map((flag) => [flag, 'true']));
const metrics = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** What shows of a conversation outside of the kit's own views; with a place, of one message alone. */
const draw = (channel: ChatChannel, place?: number) => {
  mockChannel = channel;
  const client = channel.getClient();
  const messages = channel.state.messages.slice(place, place === undefined ? undefined : place + 1);
  return render(
    <ApolloProvider client={apollo}>
      <SafeAreaProvider initialMetrics={metrics}>
        <LoaderOverlayProvider>
          <FeatureStorageContext value={flags}>
            <NavigationContainer>
              <StreamChatChannelListPreview channel={channel} />
              {place === undefined && (
                <StreamChatChannelHeader channel={channel} client={client} canShowVideoCallTooltip={false} />
              )}
              {messages.map((message) => (
                <StreamChatSystemMessage key={message.id} message={message} />
              ))}
            </NavigationContainer>
          </FeatureStorageContext>
        </LoaderOverlayProvider>
      </SafeAreaProvider>
    </ApolloProvider>,
  );
};

/** On a phone, a text outside of a text component ends the app. */
const findLooseTexts = (parts: readonly (ReactTestRendererJSON | string)[], parent?: string): string[] =>
  parts.flatMap((part) => {
    if (typeof part === 'string') return parent === 'Text' ? [] : [part];
    return findLooseTexts(part.children ?? [], part.type);
  });

test('whatever others have written into a conversation, it is drawn', async () => {
  setupTranslations('en');
  // Tests have none.
  Object.assign(globalThis, { WebSocket: class {} });
  const client = await getStreamChatClient();
  client.userID = 'buyer';
  jest.spyOn(client.tokenManager, 'getToken').mockReturnValue('');
  let answer: unknown;
  client.axiosInstance.defaults.adapter = async (config) => ({
    data: answer,
    status: 200,
    statusText: '',
    headers: {},
    config,
  });
  const load = async ({ channel, ...state }: typeof conversation) => {
    client.activeChannels = {};
    answer = { channels: [{ ...state, channel: { ...channel, ...address } }] };
    const [loaded] = await client.queryChannels({});
    if (!loaded) throw new Error('The conversation is missing');
    return loaded;
  };
  expect(readChatAnswer(conversation)).toBe(conversation);

  const seen = new Set<string>();
  for (const path of pathsIn(conversation).filter(({ length }) => length > 1)) {
    for (const other of others) {
      // Only parts of it are others.
      const state = replace(conversation, path, other) as typeof conversation;
      const read = JSON.stringify(readChatAnswer(state));
      if (seen.has(read)) continue;
      seen.add(read);
      const { toJSON, unmount } = draw(
        await load(state),
        path[0] === 'messages' ? Number(path[1]) : undefined,
      );
      const loose = findLooseTexts([toJSON() ?? []].flat());
      unmount();
      getTrackingChannelProperties(readChannelData(state.channel));
      expect({ path, other, loose, faults: mockFaults }).toEqual({ path, other, loose: [], faults: [] });
    }
  }
});
