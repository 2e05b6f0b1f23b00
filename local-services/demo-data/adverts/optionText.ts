import texts from '@/translations/en/categoriesInfo.json';

/** Text of an option key such as "pets.dogs.breed.beagle". */
export const optionText = (key: string): string => {
  const text = key
    .split('.')
    .reduce<unknown>(
      (group, part) => (group as Record<string, unknown> | undefined)?.[part],
      texts.categoryAttributeOptions,
    );
  return typeof text === 'string' ? text : (key.split('.').at(-1) ?? key);
};
