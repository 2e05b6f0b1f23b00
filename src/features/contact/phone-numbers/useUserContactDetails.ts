import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { useGetUserBreederContactDetailsLazyQuery } from '../contact.generated';
import {
  hasContactAttemptLimitExceededError,
  hasPhoneNumberDailyRevealLimitReachedError,
  hasPhoneNumberMonthlyRevealLimitReachedError,
} from '../contactLimitErrors';
import { type ContactDetails, filterPhoneNumbers } from './phoneNumbers';

type Options = {
  userId: string;
  listingId?: string;
  petId?: string;
  marketplace: Pick<MarketplaceConfig, 'phoneNumberRevealLimits'>;
  onSuccess: (details: ContactDetails) => void;
  onContactAttemptLimitError: () => void;
  notification: Pick<ReturnType<typeof useNotification>, 'warningNotification' | 'graphqlErrorNotification'>;
};

/** Asks for somebody's phone numbers. The server counts, and may refuse. */
export const useUserContactDetails = ({
  userId,
  listingId,
  petId,
  marketplace: { phoneNumberRevealLimits },
  onSuccess,
  onContactAttemptLimitError,
  notification: { warningNotification, graphqlErrorNotification },
}: Options) => {
  const [fetchDetails, { loading }] = useGetUserBreederContactDetailsLazyQuery();

  const tellRefusal = (error: unknown) => {
    if (hasContactAttemptLimitExceededError(error)) {
      warningNotification('common:phoneReveal.warning.contactAttemptLimit');
      onContactAttemptLimitError();
    } else if (hasPhoneNumberMonthlyRevealLimitReachedError(error)) {
      warningNotification('common:phoneReveal.warning.monthly', {
        i18nVariables: { phoneNumberRevealMonthlyLimit: phoneNumberRevealLimits.monthly },
      });
    } else if (hasPhoneNumberDailyRevealLimitReachedError(error)) {
      warningNotification('common:phoneReveal.warning.daily', {
        i18nVariables: { phoneNumberRevealDailyLimit: phoneNumberRevealLimits.daily },
      });
    } else {
      graphqlErrorNotification(error);
    }
  };

  const onPhoneNumberRequest = async () => {
    const { data, error } = await fetchDetails({ variables: { id: userId, listingId, petId } }).catch(
      (failure: unknown) => ({ data: undefined, error: failure }),
    );
    if (error) return tellRefusal(error);
    const details = data?.getUserBreederContactDetails;
    if (details) onSuccess({ ...details, phoneNumbers: filterPhoneNumbers(details.phoneNumbers) });
  };

  return { onPhoneNumberRequest, loading };
};
