export const EquipmentListingType = {
  ForSale: 'equipment.listingType.forSale',
  Wanted: 'equipment.listingType.wanted',
} as const;
export type EquipmentListingType = (typeof EquipmentListingType)[keyof typeof EquipmentListingType];
