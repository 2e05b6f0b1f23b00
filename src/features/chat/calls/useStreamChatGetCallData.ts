import { useEffect, useEffectEvent, useRef } from 'react';
import {
  callAcceptedCallerAmplitudeEvent,
  callAcceptedReceiverAmplitudeEvent,
  callIncomingReceiverAmplitudeEvent,
  callInitiatedCallerAmplitudeEvent,
  callRejectedAmplitudeEvent,
} from './callEvents';
import { useCallFacts } from './useCallFacts';

/** Tells analytics how the shown call goes on, each step once. */
export const useStreamChatGetCallData = () => {
  const { call, state, participants, isCaller, ringingStartedAt, facts } = useCallFacts();
  const sent = useRef(new Set<unknown>());

  useEffect(() => {
    const sendOnce = (send: typeof callInitiatedCallerAmplitudeEvent) => {
      if (sent.current.has(send)) return;
      sent.current.add(send);
      send(facts);
    };
    if (state === 'ringing')
      sendOnce(isCaller ? callInitiatedCallerAmplitudeEvent : callIncomingReceiverAmplitudeEvent);
    if (state === 'joined' && participants > 1)
      sendOnce(isCaller ? callAcceptedCallerAmplitudeEvent : callAcceptedReceiverAmplitudeEvent);
  });

  const tellRejection = useEffectEvent(({ type, reason }: { type: string; reason?: string }) => {
    if (type !== 'call.rejected' || reason !== 'decline') return;
    const ringingDuration = ringingStartedAt && Date.now() - ringingStartedAt;
    callRejectedAmplitudeEvent({ ...facts, ringingDuration });
  });
  const listen = useEffectEvent(() => call?.onRejected(tellRejection));
  useEffect(() => listen(), [call?.id]);
};
