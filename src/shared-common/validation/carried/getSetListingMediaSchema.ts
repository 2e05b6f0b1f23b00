import { AccessoriesListingType } from '@/shared-common/enums/AccessoriesListingType';
import { EquipmentListingType } from '@/shared-common/enums/EquipmentListingType';
import { HorsesListingType } from '@/shared-common/enums/HorsesListingType';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { ServicesListingType } from '@/shared-common/enums/ServicesListingType';
import { requiredRecord } from '@/shared-common/validation/fieldRules';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { messageWithParams } from '@/shared-common/validation/validationMessage';

const { array, string } = schemaBuilder;

/** Who looks for something has no picture of it. */
export const typeOfListingsWithOptionalImages: readonly string[] = [
  AccessoriesListingType.Wanted,
  ServicesListingType.Wanted,
  PetsListingType.Wanted,
  HorsesListingType.Wanted,
  EquipmentListingType.Wanted,
];

const uuid = string().isUuid();
const imagesRequired = messageWithParams('addListing:mediaUploadForm.error.imagesRequired');

export const getSetListingMediaSchema = ({
  marketplace: { listing },
}: {
  marketplace: { listing: { imageUploadLimit: number; videoUploadLimit: number } };
}) =>
  requiredRecord({
    listingId: uuid.required(),
    listingType: string().notRequired(),
    profileImageId: uuid.notRequired(),
    motherImageId: uuid.notRequired(),
    images: array(uuid).when(['listingType', 'motherImageId'], ([listingType, motherImageId], schema) => {
      const isOptional = !listingType || typeOfListingsWithOptionalImages.includes(listingType);
      // The picture of the mother counts in addition to the listing's own.
      const limit = listing.imageUploadLimit + (motherImageId ? 1 : 0);
      return schema.min(isOptional ? 0 : 1, imagesRequired).max(limit);
    }),
    videos: array(uuid).max(listing.videoUploadLimit),
  });
