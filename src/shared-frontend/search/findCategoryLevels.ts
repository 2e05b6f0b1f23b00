/** "pets.dogs" is a category within "pets"; "pets" holds no second level. */
export const findCategoryLevels = (category?: string) => ({
  categoryLevel1: category?.split('.')[0],
  categoryLevel2: category?.includes('.') ? category : undefined,
});
