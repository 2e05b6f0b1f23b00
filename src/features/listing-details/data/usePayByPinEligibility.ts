import { marketplace as siteMarketplace } from '@/sites';
import { useIsEligibleForPayByPinQuery } from '../listingDetails.generated';

type Options = {
  sellerUserId: string;
  petId?: string;
  marketplace?: { payByPin?: { isEnabled: boolean } };
};

/** Whether this pet can be reserved with a PIN of its seller. */
export const usePayByPinEligibility = ({ sellerUserId, petId, marketplace = siteMarketplace }: Options) => {
  const isEnabled = Boolean(marketplace.payByPin?.isEnabled && sellerUserId && petId);
  const { data, loading } = useIsEligibleForPayByPinQuery({
    variables: { userId: sellerUserId, petId },
    skip: !isEnabled,
    // A repeat, for whoever signs in or after a lost connection, leaves the page as it is.
    notifyOnNetworkStatusChange: false,
  });
  return {
    isEligible: isEnabled && data?.isEligibleForPayByPin === true,
    loading: isEnabled && loading,
  };
};
