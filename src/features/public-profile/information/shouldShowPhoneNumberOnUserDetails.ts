import { isRescueCharity, type SellerStanding } from '@/shared-frontend/users/sellerStanding';

type Options = {
  user: NonNullable<SellerStanding> & { contactDetails?: { showPhoneNumber?: boolean | null } | null };
  /** The site lets rescues alone be called. */
  shouldShowPhoneNumberForRescue: boolean;
};

export const shouldShowPhoneNumberOnUserDetails = ({
  user,
  shouldShowPhoneNumberForRescue,
}: Options): boolean =>
  user.contactDetails?.showPhoneNumber === true && (!shouldShowPhoneNumberForRescue || isRescueCharity(user));
