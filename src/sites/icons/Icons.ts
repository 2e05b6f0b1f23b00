import type { Drawing } from './Drawing';
import type { sharedEntries } from './sharedEntries';

/** The site's drawings and pictures by name; the flags are there where a site has several countries. */
export type Icons = {
  readonly [Name in keyof typeof sharedEntries]: ReturnType<(typeof sharedEntries)[Name]>;
} & {
  readonly smallLogo: Drawing;
} & { readonly [Name in 'Success' | 'logo' | 'se' | 'es' | 'fi' | 'dk' | 'no']?: Drawing };
