export type OwnerValues = {
  honorific: string;
  forename: string;
  surname: string;
  address: string;
  postcode: string;
  phoneNumber: string;
};
export type PetValues = { name: string; gender: string; dob?: Date };
export type InsuranceDataFormValues = OwnerValues & { pets: PetValues[] };
