import { makeAttributesList } from './makeAttributesList';

export const useListingDetailsAttributesList = ({
  listing,
  translate,
  marketplace,
}: Parameters<typeof makeAttributesList>[0]) => {
  'use memo'; // calls no hook, so the compiler would pass it by
  return { list: makeAttributesList({ listing, translate, marketplace }) };
};
