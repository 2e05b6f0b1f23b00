import { useId } from 'react';
import { getLatestAttempt } from '@/services/graphql/attempts';
import { useGraphqlError } from '@/services/graphql/useGraphqlError';
import { getPerson, usePerson } from '@/services/session/person';
import { t } from '@/translations/i18n';
import { useToastContext } from './ToastContext';
import { ToastType } from './toastState';

export type NotificationOptions = {
  i18nVariables?: Record<string, unknown>;
  timeToLive?: number;
  /** What has failed, if known better than by the control that was pressed: the toast goes when it runs again. */
  operation?: object;
};

/**
 * Raises toasts: by a full string-table key, or for a failed GraphQL operation.
 * An error leaves as soon as somebody tries again, and before the same hook tells of a later success. One that comes
 * late is told to nobody but the person whom it happened to.
 */
export const useNotification = () => {
  const { addToast, removeErrors } = useToastContext();
  const { number } = usePerson();
  const teller = useId();
  const notify =
    (type: ToastType) =>
    (key: string, { i18nVariables, timeToLive, operation }: NotificationOptions = {}) => {
      if (type === ToastType.Error && getPerson().number !== number) return;
      const { control, count: attemptCount } = getLatestAttempt();
      const content = t(key, i18nVariables);
      addToast({ content, type, operation: operation ?? control, teller, attemptCount }, timeToLive);
    };
  const errorNotification = notify(ToastType.Error);
  return {
    successNotification: notify(ToastType.Success),
    warningNotification: notify(ToastType.Warning),
    errorNotification,
    removeErrors,
    graphqlErrorNotification: useGraphqlError(t, errorNotification).toastOnError,
  };
};
