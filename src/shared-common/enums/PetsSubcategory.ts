export const PetsSubcategory = {
  Dogs: 'pets.dogs',
  Cats: 'pets.cats',
  RodentsMustelids: 'pets.rodents',
  Reptiles: 'pets.reptiles',
  Rabbits: 'pets.rabbits',
  Livestock: 'pets.livestock',
  Poultry: 'pets.poultry',
  Birds: 'pets.birds',
  Fish: 'pets.fish',
  Horses: 'pets.horses',
  Invertebrates: 'pets.invertebrates',
} as const;
export type PetsSubcategory = (typeof PetsSubcategory)[keyof typeof PetsSubcategory];
