import type { CategoryAttributeDefinition } from '@/shared-common/catalogue/CategoriesInfo';

type Entry = Pick<CategoryAttributeDefinition, 'name' | 'options'>;

/** "accessories.riderEquipment.subcategory.helmets" is about a helmet. */
const thingOf = (option: string) => option.split('.').at(-1)?.toLowerCase().replace(/s$/, '') ?? '';

/** Helmets have a "helmetSize" and no "bootSize", and a "genericSize" is for what has none of its own. */
export const fitting = (naming: string | undefined, entries: readonly Entry[]) => {
  const things = entries.find(({ name }) => name === 'sub-category')?.options.map(thingOf) ?? [];
  const thing = naming && thingOf(naming);
  const isAbout = (name: string) => things.filter((word) => name.toLowerCase().includes(word));
  return (name: string) => {
    if (!thing) return true;
    if (name === 'genericSize') return !entries.some((entry) => isAbout(entry.name).includes(thing));
    const about = isAbout(name);
    return about.length === 0 || about.includes(thing);
  };
};
