import type { CategoriesInfo, CategoryAttributeDefinition } from '@/shared-common/catalogue/CategoriesInfo';

/** A name alone is an attribute that adverts carry but nobody can filter by. */
export type AttributeRow = string | { name: string; options?: string; isMainAttribute?: true };

export type CatalogueTable = Record<string, readonly AttributeRow[]>;

const makeDefinition = (category: string, row: AttributeRow): CategoryAttributeDefinition => {
  const { name, options = '', isMainAttribute = false } = typeof row === 'string' ? { name: row } : row;
  let optionKeys: string[] | undefined;
  return {
    name,
    // Breeds run to hundreds of keys and most starts need none of them: made when first asked for.
    get options() {
      optionKeys ??= (options.match(/\S+/g) ?? []).map((slug) => `${category}.${name}.${slug}`);
      return optionKeys;
    },
    filterable: typeof row !== 'string',
    category,
    isMainAttribute,
  };
};

/** Turns a site's table, whose options are slugs between blanks, into its catalogue. */
export const makeCategoriesInfo = (table: CatalogueTable): CategoriesInfo =>
  Object.fromEntries(
    Object.entries(table).map(([category, rows]) => [
      category,
      rows.map((row) => makeDefinition(category, row)),
    ]),
  );
