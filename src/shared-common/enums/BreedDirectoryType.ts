export const BreedDirectoryType = {
  Dogs: 'Dogs',
  Cats: 'Cats',
  Rabbits: 'Rabbits',
  Birds: 'Birds',
} as const;
export type BreedDirectoryType = (typeof BreedDirectoryType)[keyof typeof BreedDirectoryType];
