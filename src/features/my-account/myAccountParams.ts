/*
 * Types the route parameters of the account's screens; callbacks are among them, so they aren't
 * plain data that could be serialised.
 */
import type { KnownLocation } from '@/mobile-ui-library/location-search/useLocationSearch';

export type Option = { label: string; value: string };

export type LocationSearchParams = { location?: KnownLocation | null; onBlur?: () => void };
export type BreedsListParams = { options: Option[]; header?: string; onSelect: (option: Option) => void };
export type MyProfileParams = { profileUpdateRoute: 'Profile Settings' | 'Unknown' };
