import type { ImageSourcePropType } from 'react-native';
import { drawWhenAsked } from './drawWhenAsked';
import { sharedDrawings } from './sharedDrawings';
import UserBadgeIdVerification from './UserBadgeIdVerification.png';
import UserBadgeLicense from './UserBadgeLicense.png';
import UserBadgeRating from './UserBadgeRating.png';

export const sharedEntries = {
  ...sharedDrawings,
  UserBadgeLicense: (): ImageSourcePropType => UserBadgeLicense,
  UserBadgeIdVerification: (): ImageSourcePropType => UserBadgeIdVerification,
  UserBadgeRating: (): ImageSourcePropType => UserBadgeRating,
};

export const sharedIcons = drawWhenAsked(sharedEntries);
