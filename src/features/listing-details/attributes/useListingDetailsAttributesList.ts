import { useToday } from '@/platform/useNow';
import { makeAttributesList } from './makeAttributesList';

type Options = Omit<Parameters<typeof makeAttributesList>[0], 'today'>;

export const useListingDetailsAttributesList = ({ listing, translate, marketplace }: Options) => {
  const today = useToday();
  return { list: makeAttributesList({ listing, translate, marketplace, today }) };
};
