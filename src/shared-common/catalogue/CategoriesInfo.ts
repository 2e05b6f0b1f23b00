export type CategoryAttributeDefinition = {
  name: string;
  /** Option keys such as "pets.dogs.breed.beagle", in display order; empty for a free value. */
  options: readonly string[];
  filterable: boolean;
  category: string;
  /** The attribute that closes the choice of a category and stands in search addresses and titles. */
  isMainAttribute: boolean;
};

/** The attributes of every category of a site, by category key. */
export type CategoriesInfo = Readonly<Record<string, readonly CategoryAttributeDefinition[]>>;
