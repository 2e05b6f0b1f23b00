import type { WebSocket } from 'ws';
import { SiteName } from '@/shared-common/enums/SiteName';
import type { Chat } from '../chat-service/records';
import type { Charge, PaymentIntent, PetPayment, PinIntent } from '../reservations/records';
import type { Account, Advert } from './records';

/** A letter or text message that a service would have sent. */
export type Message = { to: string; subject: string; code?: string; link?: string; sentAt: string };

export type StoredFile = { type: string; bytes: Uint8Array; uploadType?: string; previewOf?: string };

/** How the next answers go wrong. Each entry of `next` serves one call of its operation. */
export type NextAnswer = {
  operation: string;
  /** Error key of the API, with the values of its text. */
  error?: string;
  values?: Record<string, unknown>;
  /** An HTTP status such as 500. */
  status?: number;
  /** The connection breaks without an answer. */
  silence?: boolean;
  /** Milliseconds before the answer. */
  delay?: number;
};

export type Sent = {
  requests: { operation: string; variables: unknown; headers: Record<string, string> }[];
  events: unknown[];
  logs: unknown[];
  uploads: { id: string; type: string; size: number }[];
  reports: unknown[];
  /** The money that buyers have paid. */
  charges: Charge[];
};

export type World = {
  /** What the build record names; unknown names get the first site's data. */
  site: string;
  clockOffset: number;
  accounts: Map<string, Account>;
  adverts: Map<string, Advert>;
  refreshTokens: Map<string, { userId: string; expiresAt: number }>;
  /** One-time codes and link tokens, by the token that names the request. */
  codes: Map<string, { purpose: string; code: string; owner: string; expiresAt: number; tries: number }>;
  files: Map<string, StoredFile>;
  messages: Message[];
  flags: Record<string, boolean>;
  variants: Record<string, string>;
  latency: number;
  isOffline: boolean;
  next: NextAnswer[];
  /** Connections that stay open, of every service. */
  sockets: Set<WebSocket>;
  chat: Chat;
  petPayments: Map<string, PetPayment>;
  /** By the secret that the buyer's app shows. */
  paymentIntents: Map<string, PaymentIntent>;
  pinIntents: Map<string, PinIntent>;
  sent: Sent;
};

export const isSite = (name: string): name is SiteName => Object.values<string>(SiteName).includes(name);

export const siteOf = ({ site }: World): SiteName => (isSite(site) ? site : SiteName.Brindlewick);

export const nowIn = ({ clockOffset }: World) => Date.now() + clockOffset;

export const cutSockets = ({ sockets }: World) => {
  for (const socket of sockets) socket.terminate();
};
