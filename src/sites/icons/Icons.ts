import type { Drawing } from './Drawing';
import type { sharedIcons } from './sharedIcons';

/** The site's drawings and pictures by name; the flags are there where a site has several countries. */
export type Icons = typeof sharedIcons & {
  readonly [Name in 'Success' | 'logo' | 'se' | 'es' | 'fi' | 'dk' | 'no']?: Drawing;
};
