import type { Drawing } from '@/sites/icons/Drawing';
import { Placeholder } from '@/sites/icons/Placeholder';
import { ChatImage } from './drawings/ChatImage';
import { EmptyBox } from './drawings/EmptyBox';
import { FindImage } from './drawings/FindImage';
import { MoneyIsSafeImage } from './drawings/MoneyIsSafeImage';
import { OpportunityImage } from './drawings/OpportunityImage';
import { WelcomeImage } from './drawings/WelcomeImage';
import { OlvaneLogo } from './OlvaneLogo';

/** Horses in place of pets where they are drawn, and the flags of the countries that can be searched. */
export const olvaneDrawings = {
  ChatImage: () => ChatImage,
  EmptyBox: () => EmptyBox,
  FindImage: () => FindImage,
  MoneyIsSafeImage: () => MoneyIsSafeImage,
  OpportunityImage: () => OpportunityImage,
  WelcomeImage: () => WelcomeImage,
  smallLogo: () => OlvaneLogo,
  Success: () => Placeholder,
  logo: () => OlvaneLogo,
  se: () => Placeholder,
  es: () => Placeholder,
  fi: () => Placeholder,
  dk: () => Placeholder,
  no: () => Placeholder,
} satisfies Record<string, () => Drawing>;
