import { renderHook } from '@testing-library/react-native';
import { logMarketingTag } from '@/platform/marketingTags';
import { GTMEventType } from './GTMEventType';
import { useAnalytics } from './useAnalytics';

const mockSend = jest.fn(async () => ({}));
jest.mock('./analytics.generated', () => ({ useSendAnalyticsEventMutation: () => [mockSend] }));
jest.mock('@/platform/marketingTags', () => ({ logMarketingTag: jest.fn(async () => {}) }));

beforeEach(() => jest.clearAllMocks());

test.each([
  [
    'a view of a listing is counted by the server too',
    GTMEventType.ListingViewed,
    [[{ variables: { input: { event: 'LISTING_VIEWED', meta: '{"adv_id":"l-1"}' } } }]],
  ],
  ['a sign-in is not', GTMEventType.Login, []],
])('%s', async (_name, type, mirrored) => {
  await renderHook(useAnalytics).result.current.track(type, { adv_id: 'l-1', ostrell_source: undefined });
  expect(logMarketingTag).toHaveBeenCalledWith(type, { adv_id: 'l-1' });
  expect(mockSend.mock.calls).toEqual(mirrored);
});

test('what could not be logged is not counted either', async () => {
  jest.mocked(logMarketingTag).mockRejectedValueOnce(new Error('off'));
  const { track } = renderHook(useAnalytics).result.current;
  await expect(track(GTMEventType.ChatDirect, {})).rejects.toThrow('off');
  expect(mockSend).not.toHaveBeenCalled();
});
