import type { NotificationEvent } from './NotificationService';
import type { PushMessage } from './PushService';

export type CallUser = { id: string; name?: string; image?: string };

/** A call that rings for this person, or rings the others, or runs. */
export type Call = {
  id: string;
  type: string;
  createdAt: Date;
  creator?: CallUser;
  /** Does nothing once the call has been left. */
  leave: () => Promise<void>;
  /** Somebody has turned the call down. Returns what ends that. */
  onRejected: (listener: (event: { type: string; reason?: string }) => void) => () => void;
};

export type CallProgress = {
  /** `other` while it connects, also anew; `lost` once that is given up. */
  state: 'ringing' | 'joined' | 'other' | 'lost';
  participants: number;
  startedAt?: Date;
  /** What whoever placed the call gave it to carry. */
  custom: Record<string, unknown>;
};

export type CallPlan = {
  type: string;
  id: string;
  members: { user_id: string }[];
  custom: Record<string, unknown>;
};

/** One signed-in person's way to the call service. */
export type CallClient = {
  userId: string;
  /** Rings the members. */
  place: (plan: CallPlan) => Promise<void>;
  disconnect: () => void;
  /** The kit's own client, for its views alone. */
  kit?: unknown;
};

export type CallAccess = {
  apiKey: string;
  /** Names a service other than the hosted one. */
  address?: string;
  user: CallUser;
  /** Asked for each connection, and whenever the last token has expired. */
  getToken: () => Promise<string>;
};

export type CallPushSettings = {
  channel: { id: string; name: string };
  texts: { getTitle: (callerName: string) => string; getBody: () => string };
  /** Who is called while the app isn't running; nobody without a session. */
  getAccess: () => Promise<CallAccess | undefined>;
};

export type CallService = {
  /** Gives nothing where calls can't be placed. */
  loadClient: (access: CallAccess) => Promise<CallClient | undefined>;
  /** Kept until a call needs them: no start waits for the kit. */
  setPushSettings: (settings: CallPushSettings) => void;
  /** Settles when a call comes by push: whoever opens the app then wants to answer it at once. */
  callComes: () => Promise<void>;
  isCallPush: (message: PushMessage) => boolean;
  receivePush: (message: PushMessage) => Promise<void>;
  /** Whether the event belongs to the notification of a call. */
  isCallEvent: (event: Pick<NotificationEvent, 'detail'>) => boolean;
  receiveEvent: (event: NotificationEvent, isInBackground: boolean) => Promise<void>;
  /** No call of the person who signs out rings here any more. */
  forgetDevice: () => Promise<void>;
};
