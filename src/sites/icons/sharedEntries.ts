import type { ImageSourcePropType } from 'react-native';
import { sharedDrawings } from './sharedDrawings';
import UserBadgeIdVerification from './UserBadgeIdVerification.png';
import UserBadgeLicense from './UserBadgeLicense.png';
import UserBadgeRating from './UserBadgeRating.png';

/** What every site draws alike. */
export const sharedEntries = {
  ...sharedDrawings,
  UserBadgeLicense: (): ImageSourcePropType => UserBadgeLicense,
  UserBadgeIdVerification: (): ImageSourcePropType => UserBadgeIdVerification,
  UserBadgeRating: (): ImageSourcePropType => UserBadgeRating,
};
