import { useListingDay } from '@/shared-frontend/listings/usePetDay';
import { makeAttributeGroups } from './makeAttributeGroups';

type Options = Omit<Parameters<typeof makeAttributeGroups>[0], 'today'>;

export const useListingDetailsAttributesGroups = ({ listing, t, marketplace }: Options) => {
  const today = useListingDay(listing);
  return { groups: makeAttributeGroups({ listing, t, marketplace, today }) };
};
