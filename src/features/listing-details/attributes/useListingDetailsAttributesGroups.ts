import { makeAttributeGroups } from './makeAttributeGroups';

export const useListingDetailsAttributesGroups = ({
  listing,
  t,
  marketplace,
}: Parameters<typeof makeAttributeGroups>[0]) => {
  'use memo'; // calls no hook, so the compiler would pass it by
  return { groups: makeAttributeGroups({ listing, t, marketplace }) };
};
