export const EquipmentSubcategory = {
  VehiclesTransport: 'equipment.vehicles_transport',
  ForTheHorse: 'equipment.for_the_horse',
  ForTheRider: 'equipment.for_the_rider',
  ForTheStable: 'equipment.for_the_stable',
} as const;
export type EquipmentSubcategory = (typeof EquipmentSubcategory)[keyof typeof EquipmentSubcategory];
