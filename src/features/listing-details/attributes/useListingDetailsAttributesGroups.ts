import { useToday } from '@/platform/useNow';
import { makeAttributeGroups } from './makeAttributeGroups';

type Options = Omit<Parameters<typeof makeAttributeGroups>[0], 'today'>;

export const useListingDetailsAttributesGroups = ({ listing, t, marketplace }: Options) => {
  const today = useToday();
  return { groups: makeAttributeGroups({ listing, t, marketplace, today }) };
};
