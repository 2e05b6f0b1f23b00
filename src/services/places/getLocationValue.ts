/** What a site asks for: "postcode_only" or "address_and_postcode". */
export type LocationInputType = string;

const getFormattedAddress = (raw: unknown): string => {
  try {
    const result = typeof raw === 'string' ? JSON.parse(raw) : raw;
    return result?.formatted_address ?? '';
  } catch {
    return '';
  }
};

/** The one-line text of a location. */
export const getLocationValue = (value: unknown, inputType: LocationInputType): string => {
  if (typeof value === 'string') return value;
  if (typeof value !== 'object' || value === null) return '';
  const { postalCode, raw } = value as { postalCode?: string; raw?: unknown };
  if (inputType === 'address_and_postcode') return getFormattedAddress(raw);
  if (inputType === 'postcode_only') return postalCode || getFormattedAddress(raw);
  return '';
};

/** The kinds of places to ask the maps service for. */
export const getRequestInputTypeConfig = (inputType: LocationInputType) => [
  inputType === 'address_and_postcode' ? 'address' : 'postal_code',
];
