import { getChatCallMessage } from './getChatCallMessage';

const read = (currentUserId: string, custom_type: string, entries: Record<string, string | number>) =>
  getChatCallMessage({
    currentUserId,
    message: {
      custom_type,
      sorted_metaarray: Object.entries({ initiatorId: 'ann', receiverId: 'ben', ...entries }).map(
        ([key, value]) => ({ key, value }),
      ),
    },
  });

test.each([
  [3725, '1:02:05'],
  [3600, '1:00:00'],
  [65, '1:05'],
  [60, '1:00'],
  [5, '00:05'],
  [0, undefined],
])('%s seconds read %s', (duration, text) => {
  expect(read('ann', 'CallConducted', { duration })).toMatchObject({
    callDuration: text,
    missedCallText: undefined,
  });
});

test('each side reads of a missed call in its own words', () => {
  expect(read('ann', 'CallMissed', { callType: 'audio_call' })).toMatchObject({
    isInitiator: true,
    isReceiver: false,
    isAudioCall: true,
    missedCallText: 'chat:adminMessage.callNotAnsweredSubtitle',
  });
  expect(read('ben', 'CallMissed', { callType: 'default' })).toMatchObject({
    isInitiator: false,
    isReceiver: true,
    isAudioCall: false,
    missedCallText: 'chat:adminMessage.callMissedSubtitle',
  });
});
