export const makeAttributeKey = (name: string) => `categoriesInfo:categoryAttributes.${name}`;

/** Empty without an option: callers take that as nothing to translate. */
export const makeAttributeOptionKey = (optionKey?: string | null) =>
  optionKey ? `categoriesInfo:categoryAttributeOptions.${optionKey}` : '';
