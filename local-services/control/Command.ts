import type {
  AuthTokensResult,
  Listing,
  MyIdVerificationStatus,
  User,
  UserStatus,
} from '@/shared-common/schema.generated';
import type { Message, NextAnswer, Sent } from '../world/World';
import type { ChatCommand, ChatReport } from './chatCommand';

/** What can be changed while the app runs. All members may be left out. */
export type Command = {
  /** Begins anew, as on the first day, with this site. */
  site?: string;
  /** Moves the services' clock: "+2h", "-3d", "now", or a time such as "2027-01-31T12:00:00Z". */
  clock?: string;
  flags?: Record<string, boolean>;
  /** Experiments: the variant that everybody gets. */
  variants?: Record<string, string>;
  /** The next answer of an operation goes wrong, or comes late. */
  next?: NextAnswer;
  /** Milliseconds before every answer. */
  latency?: number;
  isOffline?: boolean;
  person?: PersonCommand;
  advert?: { id: string; listing: Partial<Listing> };
  chat?: ChatCommand;
};

export type PersonCommand = {
  email: string;
  status?: UserStatus;
  /** Fields to change; those of `contactDetails` and other groups one by one. */
  user?: Partial<User>;
  /** What the operator found when looking at the person's papers. */
  identity?: MyIdVerificationStatus;
  /** How many adverts have the person's heart. */
  favourites?: number;
  isPremiumMember?: boolean;
  /** Refuses the access tokens that are out. */
  accessTokens?: 'refuse';
  refreshTokens?: 'expire' | 'forget';
};

/** The answer to a command: a fresh pair of tokens for the person it named. */
export type CommandResult = { tokens?: AuthTokensResult };

/** What the app has sent since the world began, and what was written to its people. */
export type Report = Sent & { messages: Message[]; chat: ChatReport };
