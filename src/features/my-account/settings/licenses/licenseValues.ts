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
  Object.fromEntries(
    names.flatMap((name) => {
      const value = isName(name) ? readers[name](stored) : undefined;
      return value === undefined ? [] : [[name, value]];
    }),
  );

const comparable = (value: LicenseValues[Name]) => (value instanceof Date ? value.getTime() : value || '');

/** An approved licence that is sent again has to be approved again. */
export const isLicenseChanged = (values: LicenseValues, stored: StoredLicense, names: string[]) => {
  const held = toLicenseValues(stored, names);
  return names.filter(isName).some((name) => comparable(values[name]) !== comparable(held[name]));
};

export const toLicenseInput = ({ expiryDate, ...values }: LicenseValues) =>
  ({ ...values, ...(expiryDate && { expiryDate: expiryDate.toISOString() }) }) as UserLicenseInput;
