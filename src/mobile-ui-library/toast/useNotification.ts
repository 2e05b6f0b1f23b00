import { useGraphqlError } from '@/services/graphql/useGraphqlError';
import { t } from '@/translations/i18n';
import { useToastContext } from './ToastContext';
import { ToastType } from './toastState';

export type NotificationOptions = {
  i18nVariables?: Record<string, unknown>;
  timeToLive?: number;
  /** What has failed: the toast goes when it runs again. */
  operation?: object;
};

/** Raises toasts: by a full string-table key, or for a failed GraphQL operation. */
export const useNotification = () => {
  const { addToast, removeErrors } = useToastContext();
  const notify =
    (type: ToastType) =>
    (key: string, { i18nVariables, timeToLive, operation }: NotificationOptions = {}) =>
      addToast({ content: t(key, i18nVariables), type, operation }, timeToLive);
  const errorNotification = notify(ToastType.Error);
  return {
    successNotification: notify(ToastType.Success),
    warningNotification: notify(ToastType.Warning),
    errorNotification,
    removeErrors,
    graphqlErrorNotification: useGraphqlError(t, errorNotification).toastOnError,
  };
};
