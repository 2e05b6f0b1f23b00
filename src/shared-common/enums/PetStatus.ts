export const PetStatus = {
  Available: 'Available',
  Reserved: 'Reserved',
  Rehomed: 'Rehomed',
  Deleted: 'Deleted',
} as const;
export type PetStatus = (typeof PetStatus)[keyof typeof PetStatus];
