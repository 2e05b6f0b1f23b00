/*
 * Maps a reservation status to a function that builds the modal's texts and options. The functions
 * come from one factory, which fixes the translation group and whether there is a choice; the
 * translator and handlers are passed in when the modal renders.
 */
import { PetReservationStatus } from '@/shared-common/schema.generated';
import type { Translate } from '@/translations/i18n';

type Actions = { t: Translate; onCloseModal: () => void; onCancelReservation: () => void };

type Option = {
  id: 'keep-reservation' | 'cancel' | 'close';
  /**
   * Left out for the close option, and the modal then renders no heading for it.
   */
  title?: string;
  description: string;
  buttonText: string;
  action: () => void;
};

export type NegotiationOngoingModalContent = {
  header: string;
  title: string;
  description: string;
  options: Option[];
};

const makeContent =
  (group: string, hasChoice: boolean) =>
  ({ t, onCloseModal, onCancelReservation }: Actions): NegotiationOngoingModalContent => {
    // With the group 'requested', the key 'cancel.button' becomes
    // 'negotiationOngoing:requested.cancel.button'.
    const text = (key: string) => t(`negotiationOngoing:${group}.${key}`);
    const makeOption = (id: Option['id'], key: string, action: () => void): Option => ({
      id,
      title: id === 'close' ? undefined : text(`${key}.title`),
      description: text(`${key}.description`),
      buttonText: text(`${key}.button`),
      action,
    });
    // With a choice there are two options, keep first and cancel second; without one, a single
    // close button that never calls onCancelReservation.
    return {
      header: text('header'),
      title: text('title'),
      description: text('description'),
      options: hasChoice
        ? [
            makeOption('keep-reservation', 'keepReservation', onCloseModal),
            makeOption('cancel', 'cancel', onCancelReservation),
          ]
        : [makeOption('close', 'close', onCloseModal)],
    };
  };

/** What can still be done about a reservation. One that is paid for stays. */
export const negotiationOngoingModalConfigMap: Partial<
  Record<PetReservationStatus, ReturnType<typeof makeContent>>
> = {
  [PetReservationStatus.Requested]: makeContent('requested', true),
  [PetReservationStatus.Accepted]: makeContent('accepted', true),
  [PetReservationStatus.PaymentConfirmed]: makeContent('paymentCompleted', false),
};
