import { useListingDay } from '@/shared-frontend/listings/usePetDay';
import { makeAttributesList } from './makeAttributesList';

type Options = Omit<Parameters<typeof makeAttributesList>[0], 'today'>;

export const useListingDetailsAttributesList = ({ listing, translate, marketplace }: Options) => {
  const today = useListingDay(listing);
  return { list: makeAttributesList({ listing, translate, marketplace, today }) };
};
