const isLevel1 = (category: string) => !category.includes('.');

export const makeCategoryLevel1Key = (category: string) => `categories:${category}.name`;

export const makeCategoryLevel2Key = (category: string) => `categories:${category}`;

export const makeCategoryKey = (category: string) =>
  isLevel1(category) ? makeCategoryLevel1Key(category) : makeCategoryLevel2Key(category);

export const makeSingularCategoryKey = (category: string) =>
  `categories:singular.${category}${isLevel1(category) ? '.name' : ''}`;
