import { AccessoriesListingType } from '@/shared-common/enums/AccessoriesListingType';
import { AccessoriesSubcategory } from '@/shared-common/enums/AccessoriesSubcategory';
import { Category } from '@/shared-common/enums/Category';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { PropertiesListingType } from '@/shared-common/enums/PropertiesListingType';
import { PropertiesSubcategory } from '@/shared-common/enums/PropertiesSubcategory';
import { ServicesListingType } from '@/shared-common/enums/ServicesListingType';
import { ServicesSubcategory } from '@/shared-common/enums/ServicesSubcategory';

const { HorseCorider, HorseBoarding, Breeding, Foderhast, HorseJobs, HorseService } = ServicesSubcategory;
const { Offered, Wanted } = ServicesListingType;
const { HorseEquipment, Carriage, RiderEquipment, Transport, Trotting, Other } = AccessoriesSubcategory;
const { Appartment, Farm, Land } = PropertiesSubcategory;

/** What can be advertised, in the order in which it is offered. */
export const offer = {
  categories: [Category.Pets, Category.Accessories, Category.Services, Category.Properties],
  subcategories: {
    [Category.Pets]: [PetsSubcategory.Horses],
    [Category.Accessories]: [HorseEquipment, Carriage, RiderEquipment, Transport, Trotting, Other],
    [Category.Properties]: [Appartment, Farm, Land],
    [Category.Services]: [HorseCorider, HorseBoarding, Breeding, Foderhast, HorseJobs, HorseService],
  },
  listingTypesByCategory: {
    [Category.Pets]: [PetsListingType.ForSale, PetsListingType.Wanted],
    [PetsSubcategory.Horses]: [PetsListingType.ForSale, PetsListingType.Wanted],
    [Category.Accessories]: [AccessoriesListingType.ForSale],
    [HorseEquipment]: [AccessoriesListingType.ForSale],
    [Carriage]: [AccessoriesListingType.ForSale],
    [RiderEquipment]: [AccessoriesListingType.ForSale],
    [Transport]: [AccessoriesListingType.ForSale],
    [Trotting]: [AccessoriesListingType.ForSale],
    [Other]: [AccessoriesListingType.ForSale],
    [Category.Properties]: [PropertiesListingType.ForSale, PropertiesListingType.ToRent],
    [Appartment]: [PropertiesListingType.ForSale],
    [Farm]: [PropertiesListingType.ForSale],
    [Land]: [PropertiesListingType.ForSale],
    [Category.Services]: [Offered, Wanted],
    [Breeding]: [Offered],
    [HorseBoarding]: [Offered],
    [HorseJobs]: [Offered],
    [HorseService]: [Offered],
    // Their default is another than that of the category.
    [HorseCorider]: [Wanted, Offered],
    [Foderhast]: [Wanted, Offered],
  },
};
