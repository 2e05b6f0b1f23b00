import type { ChatChannelCustomData } from '@/shared-common/ChatChannelCustomData';
import { getChannelPet } from './channelSubject';

/** What analytics events say about the conversation that they are about. */
export const getTrackingChannelProperties = (data?: ChatChannelCustomData) => {
  const { listing, price, id } = data ?? {};
  const [category = '', subcategory = ''] = listing?.category?.split('.') ?? [];
  return {
    'Ad Category': category,
    'Ad Subcategory': subcategory,
    'Ad ID': listing?.id ?? '',
    'Ad Pet Breed': listing?.breed ?? '',
    'Ad Pet DOB': listing?.dateOfBirth ?? '',
    'Female Pets Count': listing?.numberOfFemales,
    'Male Pets Count': listing?.numberOfMales,
    'Ad Price': String(listing?.price?.value ?? ''),
    'Ad Type': listing?.type ?? '',
    'Pet ID': getChannelPet(data)?.id ?? '',
    'Ad Pet Price': price && String(price.value),
    'Chat Channel Id': id ?? '',
  };
};
