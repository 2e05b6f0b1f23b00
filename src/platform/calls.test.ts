import { appState } from './appState';
import type { CallAccess } from './Call';
import { calls } from './calls';

const mockRing = jest.fn();
jest.mock('@stream-io/video-react-native-sdk', () => ({
  StreamVideoRN: { setPushConfig: () => {} },
  firebaseDataHandler: () => mockRing(),
}));
const access: CallAccess = { apiKey: 'key', user: { id: 'ann' }, token: 'token' };

test.each([
  ['active', undefined, 0],
  ['active', access, 1],
  // There the kit takes its notification back itself.
  ['background', undefined, 1],
] as const)('a call for an app that is %s, with access %j, rings %i times', async (state, found, times) => {
  jest.spyOn(appState, 'current').mockReturnValue(state);
  mockRing.mockClear();
  calls.setPushSettings({
    channel: { id: 'calls', name: 'Calls' },
    texts: { getTitle: () => '', getBody: () => '' },
    getAccess: async () => found,
  });
  await calls.receivePush({ data: { sender: 'stream.video' } });
  expect(mockRing).toHaveBeenCalledTimes(times);
});
