import type { TypePolicies } from '@apollo/client';

/** Records without an id of their own: a partial one keeps the other fields of the cached one. */
const merged = (...fields: string[]) => Object.fromEntries(fields.map((field) => [field, { merge: true }]));

export const typePolicies: TypePolicies = {
  Listing: { fields: merged('generalInformation', 'locationV3') },
  PetListing: { keyFields: ['petId'], fields: merged('generalInformation', 'locationV3') },
  User: {
    fields: merged(
      'generalInformations',
      'contactDetails',
      'listings',
      'license',
      'kcLicense',
      'breederDirectory',
    ),
  },
};
