export const Category = {
  Pets: 'pets',
  Accessories: 'accessories',
  Services: 'services',
  Equipment: 'equipment',
  RidingParticipation: 'riding_participation',
  Properties: 'properties',
} as const;
export type Category = (typeof Category)[keyof typeof Category];
