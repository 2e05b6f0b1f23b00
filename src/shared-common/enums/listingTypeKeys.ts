import { AccessoriesListingType } from './AccessoriesListingType';
import { EquipmentListingType } from './EquipmentListingType';
import { HorsesListingType } from './HorsesListingType';
import type { ListingTypeEnum } from './ListingTypeEnum';
import { PetsListingType } from './PetsListingType';
import { PropertiesListingType } from './PropertiesListingType';
import { ServicesListingType } from './ServicesListingType';

const entries = [
  PetsListingType,
  AccessoriesListingType,
  ServicesListingType,
  EquipmentListingType,
  PropertiesListingType,
  HorsesListingType,
].flatMap((listingTypes) => Object.entries(listingTypes) as [ListingTypeEnum, string][]);

/** From a key such as "pets.listingType.forSale" to the name it has in every category. */
export const ListingTypeKeysToListingTypeMap: Readonly<Record<string, ListingTypeEnum>> = Object.fromEntries(
  entries.map(([name, key]) => [key, name]),
);
