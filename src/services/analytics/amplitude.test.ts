import { Config } from '@/config/Config';
import { amplitude } from './amplitude';
import { convertExperimentToggleToFriendlyName } from './convertExperimentToggleToFriendlyName';
import { UserPropertiesEnrichmentPlugin } from './UserPropertiesEnrichmentPlugin';
import { staticUserProperties } from './userProperties';

const mockSent: unknown[][] = [];
const mockKeep =
  (operation: string) =>
  (...values: unknown[]) => {
    mockSent.push([operation, ...values.filter((value) => value !== undefined)]);
    return { promise: Promise.resolve() };
  };
jest.mock('@/platform/analytics', () => ({
  createAnalyticsClient: () => ({
    init: mockKeep('init'),
    add: mockKeep('add'),
    identify: mockKeep('identify'),
    track: mockKeep('track'),
  }),
}));

const sentBy = (action: () => void) => {
  mockSent.length = 0;
  action();
  return [...mockSent];
};

test('before the start nothing is sent, and the console says so', () => {
  const complain = jest.spyOn(console, 'error').mockImplementation();
  expect(sentBy(() => amplitude.petPaymentStarted())).toEqual([]);
  expect(complain).toHaveBeenCalledWith(expect.stringContaining('Ampli is not yet initialized'));
});

describe('started', () => {
  let start: unknown[][];
  beforeAll(() => {
    Object.assign(Config, { AMPLITUDE_API_KEY: 'key', AMPLITUDE_SERVER_ZONE: 'EU' });
    start = sentBy(() => amplitude.initialize());
  });

  test('events go to the region of the account', () => {
    expect(start).toContainEqual(['init', 'key', expect.objectContaining({ serverZone: 'EU' })]);
  });

  test('events go out under the names of the tracking plan, without absent properties', () => {
    const sent = sentBy(() => {
      amplitude.myFavouritesPageSeen();
      amplitude.loginScreenSeen({ 'Login Route': 'Chat', source: undefined });
      amplitude.viewedPayByPinSellerNonEligible({ 'Ad ID': 'l-1' } as never, { time: 5 });
      amplitude.trackEvent('Auth View Seen', { 'Auth Route': 'Chat' });
    });
    expect(sent).toEqual([
      ['track', { event_type: 'My Favourites Page Seen' }],
      ['track', { event_type: 'Login Screen Seen', event_properties: { 'Login Route': 'Chat' } }],
      [
        'track',
        { event_type: 'Viewed Pay By PIN Seller non-Eligible', event_properties: { 'Ad ID': 'l-1' } },
        { time: 5 },
      ],
      ['track', { event_type: 'Auth View Seen', event_properties: { 'Auth Route': 'Chat' } }],
    ]);
  });

  test('a person is identified once, forgotten once, and known as verified only while identified', () => {
    const verified = ['identify', { set: { 'OSTRELL Is User Id Verified': 'true' } }];
    expect(sentBy(() => amplitude.setUserVerificationStatus(true))).toEqual([]);
    const sent = sentBy(() => {
      amplitude.identifyUser();
      amplitude.identifyUser('u-1');
      amplitude.identifyUser('u-1');
      amplitude.setUserVerificationStatus(true);
      amplitude.setUserVerificationStatus(undefined);
      amplitude.identifyUser();
      amplitude.identifyUser('u-1');
    });
    const identified = ['identify', {}, { user_id: 'u-1' }];
    expect(sent).toEqual([identified, verified, ['identify', {}], identified]);
  });
});

test.each([
  ['an event without properties of its user', {}, staticUserProperties],
  [
    'one that knows better about the platform',
    { user_properties: { $set: { 'OSTRELL Platform': 'Web', Mood: 'good' } } },
    { Mood: 'good', ...staticUserProperties },
  ],
])('the build is stamped onto %s', async (_name, event, expected) => {
  const enriched = await new UserPropertiesEnrichmentPlugin().execute(event);
  expect(enriched).toEqual({ user_properties: { $set: expected } });
});

test.each([
  ['EXP_NEW_AUTH_FLOW', 'New Auth Flow'],
  ['FEAT_OSTRELL_SORTING_RN', 'OSTRELL Sorting RN'],
  ['plain', 'Unknown'],
  ['', 'Unknown'],
])('the experiment "%s" is called "%s"', (toggle, name) => {
  expect(convertExperimentToggleToFriendlyName(toggle)).toBe(`OSTRELL Experiment - ${name}`);
});
