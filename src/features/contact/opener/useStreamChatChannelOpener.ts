/*
 * Opens a conversation about a listing, or else with a user, and passes the outcome to one of the
 * caller's handlers. Which handlers are given shapes both the request and the path after it.
 * Failures from either path meet in openChannel, which decides between silence, another try and an
 * error report.
 */
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { isCutOff } from '@/services/graphql/isCutOff';
import type { PetReservationStatus } from '@/shared-common/schema.generated';
import { ChatError } from '../ChatError';
import { useOpenDirectChannelMutation, useOpenListingChannelMutation } from '../contact.generated';
import { hasContactAttemptLimitExceededError } from '../contactLimitErrors';

/** The buyer already holds a reservation of another pet of the litter. */
export type OngoingNegotiation = {
  petReservationStatus: PetReservationStatus;
  channelId: string;
  listingId: string;
  petId: string;
};

export type ChannelHandlers = {
  /** Given: the caller deals with a reservation that stands in the way. */
  onOngoingNegotiation?: (negotiation: OngoingNegotiation) => void;
  /** Given: the caller deals with the first contact. */
  onEmptyChannel?: (channel: { channelId: string }) => void;
};

type Options = ChannelHandlers & {
  /** The other side of a conversation without a listing. */
  user?: { id: string } | null;
  notification: Pick<ReturnType<typeof useNotification>, 'errorNotification'>;
  onSuccess: (channelId: string) => void;
  onError: (error: Error) => void;
  /** True tries again at once. */
  onContactAttemptLimitError: () => Promise<boolean>;
};

/**
 * Anything can be thrown, but onError expects an Error; a thrown 'x' becomes a ChatError with the
 * message 'x'.
 */
const toError = (failure: unknown) => (failure instanceof Error ? failure : new ChatError(String(failure)));

/** Has the server open or make a conversation, and hands the result to whoever deals with it. */
export const useStreamChatChannelOpener = ({
  user,
  notification,
  onSuccess,
  onError,
  onContactAttemptLimitError,
  onOngoingNegotiation,
  onEmptyChannel,
}: Options) => {
  const [openListingChannel, { loading: isListingLoading }] = useOpenListingChannelMutation();
  const [openDirectChannel, { loading: isDirectLoading }] = useOpenDirectChannelMutation();

  const openAboutListing = async (listingId: string, petId?: string) => {
    // A caller that handles reservations asks the server to leave the pet of the conversation
    // alone, so the buyer can be asked first. Without that handler the flag is false.
    const skipPetContextSwitch = Boolean(onOngoingNegotiation);
    const { data } = await openListingChannel({
      variables: { input: { listingId, petId, skipPetContextSwitch } },
    });
    const { channelId, petReservationStatus, isChannelEmpty } = data?.openListingConversation ?? {};
    // A missing channelId is thrown as an error, so that it takes the same route as a failed
    // request.
    if (!channelId) {
      throw new ChatError(`Cannot open channel for listing: ${listingId}. ChannelId is missing`);
    }
    // Comes before the reservation check: an empty channel that also has a reservation goes to
    // onEmptyChannel.
    if (isChannelEmpty && onEmptyChannel) return onEmptyChannel({ channelId });
    // Without a petId the question is about the whole litter, so a reservation doesn't stand in
    // the way and onSuccess is called.
    if (petId && petReservationStatus && onOngoingNegotiation) {
      return onOngoingNegotiation({ petReservationStatus, channelId, listingId, petId });
    }
    onSuccess(channelId);
  };

  const openWithUser = async (userId: string) => {
    const { data } = await openDirectChannel({ variables: { input: { userId } } });
    const channelId = data?.openDirectConversation?.channelId;
    if (!channelId) throw new ChatError(`Cannot open channel for user: ${userId}. ChannelId is missing`);
    onSuccess(channelId);
  };

  const openChannel = async (listingId?: string, petId?: string): Promise<void> => {
    try {
      // A listing wins over a user. With neither, nothing is sent and no handler is called.
      if (listingId) await openAboutListing(listingId, petId);
      else if (user) await openWithUser(user.id);
    } catch (failure) {
      if (isCutOff(failure)) return;
      if (hasContactAttemptLimitExceededError(failure)) {
        // Tries again with the same arguments for as long as the handler answers true. False ends
        // it without onError or a toast.
        if (await onContactAttemptLimitError()) await openChannel(listingId, petId);
        return;
      }
      onError(toError(failure));
      notification.errorNotification(getFailureKey(failure));
    }
  };

  return { openChannel, loading: isListingLoading || isDirectLoading };
};
