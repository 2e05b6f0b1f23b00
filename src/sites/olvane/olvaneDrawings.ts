import type { Drawing } from '@/sites/icons/Drawing';
import { Placeholder } from '@/sites/icons/Placeholder';
import { FindImage } from './drawings/FindImage';
import { OlvaneLogo } from './OlvaneLogo';

/** Horses in place of pets where they are drawn, and the flags of the countries that can be searched. */
export const olvaneDrawings = {
  FindImage: () => FindImage,
  smallLogo: () => OlvaneLogo,
  Success: () => Placeholder,
  logo: () => OlvaneLogo,
  se: () => Placeholder,
  es: () => Placeholder,
  fi: () => Placeholder,
  dk: () => Placeholder,
  no: () => Placeholder,
} satisfies Record<string, () => Drawing>;
