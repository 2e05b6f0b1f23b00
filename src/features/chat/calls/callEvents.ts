import { amplitude } from '@/services/analytics/amplitude';
import type { ChatChannelCustomData } from '@/shared-common/ChatChannelCustomData';
import type { StreamChatCallProductSource } from '@/shared-common/enums/StreamChatCallProductSource';
import type { StreamChatCallType } from '@/shared-common/enums/StreamChatCallType';
import { getTrackingChannelProperties } from '@/shared-frontend/chat/getTrackingChannelProperties';

/** What the events say of the call that they are about. */
export type CallFacts = {
  channelMetadata?: ChatChannelCustomData;
  callerId?: string;
  isSeller: boolean;
  callType: StreamChatCallType;
};

const describe = ({ channelMetadata, callerId = '', isSeller, callType }: CallFacts) => ({
  ...getTrackingChannelProperties(channelMetadata),
  'Call Type': callType,
  'Caller Id': callerId,
  'Is Seller': isSeller,
});

type Click = {
  metadata: ChatChannelCustomData;
  ostrellSource: StreamChatCallProductSource;
  isSeller: boolean;
  callType: StreamChatCallType;
};

export const callButtonClickedAmplitudeEvent = ({ metadata, ostrellSource, isSeller, callType }: Click) =>
  amplitude.callButtonClicked({
    ...getTrackingChannelProperties(metadata),
    'Call Type': callType,
    'Call Product Source': ostrellSource,
    'Is Seller': isSeller,
  });

export const callInitiatedCallerAmplitudeEvent = (facts: CallFacts) =>
  amplitude.callInitiatedCaller(describe(facts));
export const callAcceptedCallerAmplitudeEvent = (facts: CallFacts) =>
  amplitude.callAcceptedCaller(describe(facts));
export const callIncomingReceiverAmplitudeEvent = (facts: CallFacts) =>
  amplitude.callIncomingReceiver(describe(facts));
export const callAcceptedReceiverAmplitudeEvent = (facts: CallFacts) =>
  amplitude.callAcceptedReceiver(describe(facts));

export const callRejectedAmplitudeEvent = ({
  ringingDuration,
  ...facts
}: CallFacts & { ringingDuration?: number }) =>
  amplitude.callRejected({ ...describe(facts), 'Ring Duration': ringingDuration });

type Ending = CallFacts & { callDuration: number; isCaller: boolean };

export const callEndedSuccessfullyAmplitudeEvent = ({ callDuration, isCaller, ...facts }: Ending) =>
  amplitude.callEndedSuccessfully({
    ...describe(facts),
    'Is Caller': isCaller,
    'Call Duration': callDuration,
  });
