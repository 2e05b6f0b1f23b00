export const UserProfileOstrellSource = {
  AllAdverts: 'ad_details_all_adverts',
  BreederDirectory: 'breeder_directory',
  Reviews: 'ad_details_reviews',
  Profile: 'ad_details_profile',
  Chat: 'chat',
} as const;
export type UserProfileOstrellSource =
  (typeof UserProfileOstrellSource)[keyof typeof UserProfileOstrellSource];
