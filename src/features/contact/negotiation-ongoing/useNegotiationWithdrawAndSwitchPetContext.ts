/*
 * Withdraws a reservation and moves its conversation to another pet in one mutation, then passes
 * the channel to open to onSuccess. If the answer names no channel, it asks for the listing's
 * conversation before it reports a failure.
 */
import { useChatWithdrawNegotiationAndSwitchPetContextMutation } from '@/features/negotiation/negotiation.generated';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useOpenListingChannelMutation } from '../contact.generated';

type Options = {
  channelId: string;
  listingId: string;
  petId: string;
  notification: Pick<
    ReturnType<typeof useNotification>,
    'successNotification' | 'errorNotification' | 'graphqlErrorNotification'
  >;
  onSuccess: (channelId: string) => void;
};

const texts = 'negotiation:shared.actions.withdrawRequest';

/** Gives up the reservation, and has the conversation turn to the new pet. */
export const useNegotiationWithdrawAndSwitchPetContext = ({
  channelId,
  listingId,
  petId,
  notification,
  onSuccess,
}: Options) => {
  const [withdraw, { loading }] = useChatWithdrawNegotiationAndSwitchPetContextMutation({
    onError: notification.graphqlErrorNotification,
  });
  const [openListingChannel, { loading: isOpening }] = useOpenListingChannelMutation();

  // An earlier answer may have been lost, not the work, or the seller has declined meanwhile.
  const openIfFree = () =>
    openListingChannel({ variables: { input: { listingId, petId, skipPetContextSwitch: true } } })
      .then(({ data }) => data?.openListingConversation)
      .then((opened) => (opened?.petReservationStatus ? undefined : opened?.channelId))
      .catch(() => undefined);

  // Without data the click ends here with no further toast; the onError handler above reports the
  // failed request.
  const handleClick = async () => {
    const { data } = await withdraw({ variables: { input: { channelId, listingId, petId } } });
    if (!data) return;
    // The fallback runs only when the channelId is missing. It counts as success only if no
    // reservation status comes back: a status of Requested gives undefined, and so the error
    // message.
    const openedId = data.withdrawNegotiationAndSwitchPetContext?.channelId ?? (await openIfFree());
    if (!openedId) return notification.errorNotification(`${texts}.errorMessage`);
    notification.successNotification(`${texts}.successMessage`);
    onSuccess(openedId);
  };
  // Covers both requests, so the buttons are disabled during the fallback too.
  const isBusy = loading || isOpening;
  return { handleClick, loading: isBusy, disabledSubmit: isBusy };
};
