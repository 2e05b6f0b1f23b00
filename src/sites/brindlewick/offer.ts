import { AccessoriesListingType } from '@/shared-common/enums/AccessoriesListingType';
import { AccessoriesSubcategory } from '@/shared-common/enums/AccessoriesSubcategory';
import { Category } from '@/shared-common/enums/Category';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { ServicesListingType } from '@/shared-common/enums/ServicesListingType';
import { ServicesSubcategory } from '@/shared-common/enums/ServicesSubcategory';

const { ForSale, ForAdoption, ForStud } = PetsListingType;

/** What can be advertised, in the order in which it is offered. */
export const offer = {
  categories: [Category.Pets, Category.Accessories, Category.Services],
  subcategories: {
    [Category.Pets]: [
      PetsSubcategory.Dogs,
      PetsSubcategory.Cats,
      PetsSubcategory.RodentsMustelids,
      PetsSubcategory.Reptiles,
      PetsSubcategory.Rabbits,
      PetsSubcategory.Livestock,
      PetsSubcategory.Poultry,
      PetsSubcategory.Birds,
      PetsSubcategory.Fish,
      PetsSubcategory.Horses,
      PetsSubcategory.Invertebrates,
    ],
    [Category.Accessories]: [
      AccessoriesSubcategory.Dogs,
      AccessoriesSubcategory.Cats,
      AccessoriesSubcategory.Reptiles,
      AccessoriesSubcategory.Rabbit,
      AccessoriesSubcategory.Livestock,
      AccessoriesSubcategory.Poultry,
      AccessoriesSubcategory.Birds,
      AccessoriesSubcategory.Fish,
      AccessoriesSubcategory.Horses,
      AccessoriesSubcategory.SmallAnimals,
    ],
    [Category.Services]: [
      ServicesSubcategory.AnimalJobs,
      ServicesSubcategory.AnimalVacations,
      ServicesSubcategory.Boarding,
      ServicesSubcategory.Daycare,
      ServicesSubcategory.DogWalking,
      ServicesSubcategory.GroomingCare,
      ServicesSubcategory.HorseCorider,
      ServicesSubcategory.Pasture,
      ServicesSubcategory.RidersAndHolidays,
      ServicesSubcategory.Training,
      ServicesSubcategory.Other,
    ],
  },
  listingTypesByCategory: {
    [Category.Pets]: [ForSale, ForAdoption, ForStud],
    [PetsSubcategory.Dogs]: [ForSale, ForAdoption, ForStud],
    [PetsSubcategory.Cats]: [ForSale, ForAdoption, ForStud],
    [PetsSubcategory.Horses]: [ForSale],
    [PetsSubcategory.Birds]: [ForSale],
    [PetsSubcategory.RodentsMustelids]: [ForSale],
    [PetsSubcategory.Rabbits]: [ForSale],
    [PetsSubcategory.Fish]: [ForSale],
    [PetsSubcategory.Livestock]: [ForSale],
    [PetsSubcategory.Reptiles]: [ForSale],
    [PetsSubcategory.Poultry]: [ForSale],
    [PetsSubcategory.Invertebrates]: [ForSale],
    [Category.Services]: [ServicesListingType.Offered],
    [Category.Accessories]: [AccessoriesListingType.ForSale],
  },
};
