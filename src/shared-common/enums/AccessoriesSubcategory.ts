export const AccessoriesSubcategory = {
  Dogs: 'accessories.dogsAccessories',
  Cats: 'accessories.catsAccessories',
  Reptiles: 'accessories.reptilesAccessories',
  Rabbit: 'accessories.rabbitAccessories',
  Livestock: 'accessories.livestockAccessories',
  Poultry: 'accessories.poultryAccessories',
  Birds: 'accessories.birdsAccessories',
  Fish: 'accessories.fishAccessories',
  Horses: 'accessories.horsesAccessories',
  SmallAnimals: 'accessories.small_animalsAccessories',
  HorseEquipment: 'accessories.horseEquipment',
  Carriage: 'accessories.carriage',
  RiderEquipment: 'accessories.riderEquipment',
  Transport: 'accessories.transport',
  Trotting: 'accessories.trotting',
  Other: 'accessories.other',
} as const;
export type AccessoriesSubcategory = (typeof AccessoriesSubcategory)[keyof typeof AccessoriesSubcategory];
