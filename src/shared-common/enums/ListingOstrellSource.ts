export const ListingOstrellSource = {
  Boosted: 'boosted',
  All: 'all',
  Recommended: 'recommended_search',
  Similar: 'similar',
  Profile: 'profile',
  BreedDirectory: 'breed_dir',
  Favourites: 'favourites',
  Chat: 'chat',
  Deposit: 'deposit',
  Share: 'share',
  ListingDetails: 'listing_details',
  FindMyPet: 'find_my_pet',
} as const;
export type ListingOstrellSource = (typeof ListingOstrellSource)[keyof typeof ListingOstrellSource];
