import type { UserLicenseInput } from '@/shared-common/schema.generated';

export type StoredLicense =
  | {
      isValid?: boolean | null;
      number?: string | null;
      authorityName?: string | null;
      expiryDate?: string | null;
      licensePhoto?: string | null;
      licensePhotoId?: string | null;
    }
  | null
  | undefined;
export type LicenseValues = {
  isValid?: boolean;
  number?: string;
  authorityName?: string;
  expiryDate?: Date;
  licensePhoto?: string;
};
type Name = keyof LicenseValues;

const readers: { [TName in Name]: (stored: StoredLicense) => LicenseValues[TName] } = {
  isValid: (stored) => stored?.isValid ?? false,
  number: (stored) => stored?.number ?? '',
  authorityName: (stored) => stored?.authorityName ?? '',
  expiryDate: (stored) => (stored?.expiryDate ? new Date(stored.expiryDate) : undefined),
  licensePhoto: (stored) => stored?.licensePhotoId ?? undefined,
};
const isName = (name: string): name is Name => name in readers;

/** Of the shown fields alone: the rules refuse any other. */
export const toLicenseValues = (stored: StoredLicense, names: string[]): LicenseValues =>
  Object.fromEntries(names.filter(isName).map((name) => [name, readers[name](stored)]));

export const toLicenseInput = ({ expiryDate, ...values }: LicenseValues) =>
  ({ ...values, ...(expiryDate && { expiryDate: expiryDate.toISOString() }) }) as UserLicenseInput;
