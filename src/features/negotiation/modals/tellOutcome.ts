import type { useNotification } from '@/mobile-ui-library/toast/useNotification';

export type Notification = Pick<
  ReturnType<typeof useNotification>,
  'successNotification' | 'errorNotification' | 'graphqlErrorNotification'
>;

type Options = {
  notification: Notification;
  /** The group of texts below "negotiation:shared.actions". */
  action: string;
  result?: { success?: boolean | null } | null;
  /** What follows says enough. */
  isSuccessSilent?: boolean;
  onSuccess: () => void;
  onError?: () => void;
};

/** Says how a request about the reservation went. The server may refuse one without an error. */
export const tellOutcome = ({
  notification,
  action,
  result,
  isSuccessSilent = false,
  onSuccess,
  onError,
}: Options) => {
  if (result?.success) {
    if (!isSuccessSilent)
      notification.successNotification(`negotiation:shared.actions.${action}.successMessage`);
    return onSuccess();
  }
  notification.errorNotification(`negotiation:shared.actions.${action}.errorMessage`);
  onError?.();
};
