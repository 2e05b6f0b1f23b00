import type { Drawing } from '@/sites/icons/Drawing';
import { Placeholder } from '@/sites/icons/Placeholder';
import { FindImage } from './drawings/FindImage';
import { OlvaneLogo } from './OlvaneLogo';

/** Horses in place of pets, and the flags of the countries in which adverts can be searched. */
export const olvaneDrawings = {
  ChatImage: () => Placeholder,
  ConfirmCollectionImage: () => Placeholder,
  EmailLock: () => Placeholder,
  EmptyBox: () => Placeholder,
  FindImage: () => FindImage,
  ForgotPassword: () => Placeholder,
  Messages: () => Placeholder,
  Company: () => Placeholder,
  Individual: () => Placeholder,
  MoneyIsSafeImage: () => Placeholder,
  OpportunityImage: () => Placeholder,
  WelcomeImage: () => Placeholder,
  smallLogo: () => Placeholder,
  Success: () => Placeholder,
  logo: () => OlvaneLogo,
  se: () => Placeholder,
  es: () => Placeholder,
  fi: () => Placeholder,
  dk: () => Placeholder,
  no: () => Placeholder,
} satisfies Record<string, () => Drawing>;
