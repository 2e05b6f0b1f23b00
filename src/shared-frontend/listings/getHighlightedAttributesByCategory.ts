import { Attribute } from '@/shared-common/catalogue/Attribute';
import { AccessoriesSubcategory } from '@/shared-common/enums/AccessoriesSubcategory';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { PropertiesSubcategory } from '@/shared-common/enums/PropertiesSubcategory';
import { ServicesSubcategory } from '@/shared-common/enums/ServicesSubcategory';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import { PresentationalAttribute } from '@/shared-frontend/listings/presentationalAttributes';

const { BreedLineage, NumberOfPets } = PresentationalAttribute;
const { breed, dateOfBirth, sex, gender, birthYear, height, listingType, condition, model } = Attribute;
const { pet, mainCategory, employmentType, livingArea, rooms, hectars } = Attribute;
const kind = Attribute['sub-category'];

const litter = [BreedLineage, dateOfBirth, NumberOfPets];
const singlePet = [BreedLineage, dateOfBirth, sex];
const smallPet = [breed, dateOfBirth, sex];
const item = [listingType, kind, condition];
const service = [listingType, pet];
const horse = [mainCategory, height, birthYear, gender, breed];
const home = [listingType, livingArea, rooms];

const highlightedAttributes: Readonly<Record<string, readonly string[]>> = {
  [PetsSubcategory.Dogs]: litter,
  [PetsSubcategory.Cats]: litter,
  [PetsSubcategory.RodentsMustelids]: smallPet,
  [PetsSubcategory.Reptiles]: smallPet,
  [PetsSubcategory.Rabbits]: smallPet,
  [PetsSubcategory.Livestock]: smallPet,
  [PetsSubcategory.Poultry]: smallPet,
  [PetsSubcategory.Birds]: smallPet,
  [PetsSubcategory.Invertebrates]: smallPet,
  [PetsSubcategory.Fish]: [breed, dateOfBirth],
  [PetsSubcategory.Horses]: [breed, gender, birthYear, height],
  [AccessoriesSubcategory.Dogs]: item,
  [AccessoriesSubcategory.Cats]: item,
  [AccessoriesSubcategory.Reptiles]: item,
  [AccessoriesSubcategory.Rabbit]: item,
  [AccessoriesSubcategory.Livestock]: item,
  [AccessoriesSubcategory.Poultry]: item,
  [AccessoriesSubcategory.Birds]: item,
  [AccessoriesSubcategory.Fish]: item,
  [AccessoriesSubcategory.Horses]: item,
  [AccessoriesSubcategory.SmallAnimals]: item,
  [AccessoriesSubcategory.HorseEquipment]: [kind, condition, model],
  [AccessoriesSubcategory.Carriage]: item,
  [AccessoriesSubcategory.RiderEquipment]: item,
  [AccessoriesSubcategory.Transport]: item,
  [AccessoriesSubcategory.Trotting]: item,
  [AccessoriesSubcategory.Other]: item,
  [ServicesSubcategory.AnimalJobs]: service,
  [ServicesSubcategory.AnimalVacations]: service,
  [ServicesSubcategory.Boarding]: service,
  [ServicesSubcategory.Daycare]: service,
  [ServicesSubcategory.GroomingCare]: service,
  [ServicesSubcategory.Pasture]: service,
  [ServicesSubcategory.RidersAndHolidays]: service,
  [ServicesSubcategory.Training]: service,
  [ServicesSubcategory.Other]: service,
  [ServicesSubcategory.DogWalking]: [listingType],
  [ServicesSubcategory.HorseCorider]: [listingType],
  [ServicesSubcategory.Bedding]: [listingType],
  [ServicesSubcategory.HorseFeed]: horse,
  [ServicesSubcategory.SummerHorse]: horse,
  [ServicesSubcategory.Breeding]: horse,
  [ServicesSubcategory.HorseJobs]: [employmentType],
  [ServicesSubcategory.LooseHousing]: [mainCategory, birthYear, gender, height],
  [PropertiesSubcategory.Appartment]: home,
  [PropertiesSubcategory.Farm]: home,
  [PropertiesSubcategory.Land]: [listingType, hectars],
};

/** What a card says of a listing, most important first. Categories without an entry are known by title and price. */
export const getHighlightedAttributesByCategory = ({
  listing,
}: {
  listing: { category?: string | null };
}): readonly string[] => {
  const attributes = highlightedAttributes[listing.category ?? ''] ?? [];
  return attributes === litter && isPetListing(listing) ? singlePet : attributes;
};
