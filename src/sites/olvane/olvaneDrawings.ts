import type { Drawing } from '@/sites/icons/Drawing';
import { ChatImage } from './drawings/ChatImage';
import { Company } from './drawings/Company';
import { ConfirmCollectionImage } from './drawings/ConfirmCollectionImage';
import { DanishFlag } from './drawings/DanishFlag';
import { EmailLock } from './drawings/EmailLock';
import { EmptyBox } from './drawings/EmptyBox';
import { FindImage } from './drawings/FindImage';
import { FinnishFlag } from './drawings/FinnishFlag';
import { ForgotPassword } from './drawings/ForgotPassword';
import { Individual } from './drawings/Individual';
import { Messages } from './drawings/Messages';
import { MoneyIsSafeImage } from './drawings/MoneyIsSafeImage';
import { NorwegianFlag } from './drawings/NorwegianFlag';
import { OpportunityImage } from './drawings/OpportunityImage';
import { SpanishFlag } from './drawings/SpanishFlag';
import { Success } from './drawings/Success';
import { SwedishFlag } from './drawings/SwedishFlag';
import { WelcomeImage } from './drawings/WelcomeImage';
import { OlvaneLogo } from './OlvaneLogo';

/** Horses in place of pets where they are drawn, and the flags of the countries that can be searched. */
export const olvaneDrawings = {
  ChatImage: () => ChatImage,
  ConfirmCollectionImage: () => ConfirmCollectionImage,
  EmailLock: () => EmailLock,
  EmptyBox: () => EmptyBox,
  FindImage: () => FindImage,
  ForgotPassword: () => ForgotPassword,
  Messages: () => Messages,
  Company: () => Company,
  Individual: () => Individual,
  MoneyIsSafeImage: () => MoneyIsSafeImage,
  OpportunityImage: () => OpportunityImage,
  WelcomeImage: () => WelcomeImage,
  Success: () => Success,
  logo: () => OlvaneLogo,
  se: () => SwedishFlag,
  es: () => SpanishFlag,
  fi: () => FinnishFlag,
  dk: () => DanishFlag,
  no: () => NorwegianFlag,
} satisfies Record<string, () => Drawing>;
