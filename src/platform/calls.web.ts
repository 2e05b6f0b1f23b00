import { BrowserCalls } from './browserCalls';
import type { CallService } from './Call';
import { noteSent } from './sentToServices';

/** Calls over the local services: the hosted one's kit is for phones only. */
export const calls: CallService = {
  loadClient: async ({ address, user, getToken }) => {
    if (!address) return undefined;
    const socketAddress = `${address.replace(/^http/, 'ws')}/calls?authorization=`;
    const kit = new BrowserCalls(async () => socketAddress + (await getToken()));
    return {
      kit,
      userId: user.id,
      place: async (plan) => kit.place(plan),
      disconnect: () => kit.disconnect(),
    };
  },
  setPushSettings: () => {},
  callComes: () => new Promise(() => {}),
  isCallPush: ({ data }) => data?.sender === 'stream.video',
  receivePush: async (message) => noteSent('calls', 'receivePush', message),
  isCallEvent: ({ detail }) => detail.notification?.data?.sender === 'stream.video',
  receiveEvent: async (event, isInBackground) => noteSent('calls', 'receiveEvent', event, isInBackground),
  forgetDevice: async () => noteSent('calls', 'forgetDevice'),
};
