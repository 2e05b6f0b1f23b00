type Component = { types?: unknown; short_name?: unknown };

const readComponents = (raw: unknown): Component[] => {
  try {
    const components = (typeof raw === 'string' ? JSON.parse(raw) : raw)?.address_components;
    return Array.isArray(components) ? components : [];
  } catch {
    return [];
  }
};

/** The country that the maps service's answer names, as two small letters. */
export const getCountryCode = (raw: unknown): string | undefined => {
  const country = readComponents(raw).find(
    ({ types }) => Array.isArray(types) && types.includes('country'),
  )?.short_name;
  return typeof country === 'string' ? country.toLowerCase() : undefined;
};
