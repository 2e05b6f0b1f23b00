import { toastTimes } from '@/shared-common/toastTimes';
import type { Translate } from '@/translations/i18n';
import { serverErrorKey } from '@/translations/serverErrorKey';
import { failedOperationOf } from './attempts';
import { getFailureKey } from './getFailureKey';
import { getErrorValues, getTranslationKey } from './getTranslationKey';
import { isCutOff } from './isCutOff';
import { getGraphQLErrors, isCustomApolloError, type ServerGraphQLError } from './serverErrors';

const GENERAL_FIELD = '_general';

type NotifyOptions = { i18nVariables?: Record<string, unknown>; timeToLive: number; operation?: object };
type Notify = (key: string, options: NotifyOptions) => void;
type FormErrors = { setError(field: string, error: { type: string; message: string }): void };
type Options = {
  form?: FormErrors;
  /** From the server's keys to the names of fields. */
  fieldMapping?: Record<string, string>;
  toastUnmappableErrors?: boolean;
};

const NO_OPTIONS: Options = {};

/** Tells the user of a failed operation: in toasts, or beside the fields of a form. */
export const useGraphqlError = (t: Translate, notify: Notify, options = NO_OPTIONS) => {
  'use memo'; // calls no hook, so the compiler would pass it by: callers put the functions into effects
  const { form, fieldMapping = {}, toastUnmappableErrors = true } = options;

  const toast = (error: ServerGraphQLError, operation?: object) =>
    notify(serverErrorKey(getTranslationKey(error)), {
      i18nVariables: getErrorValues(error) ?? undefined,
      timeToLive: toastTimes.serverFailure,
      operation,
    });

  const toastOnError = (failure: unknown) => {
    if (isCutOff(failure)) return;
    const errors = isCustomApolloError(failure) ? getGraphQLErrors(failure) : [];
    const operation = failedOperationOf(failure);
    for (const error of errors) toast(error, operation);
    if (!errors.length) notify(getFailureKey(failure), { timeToLive: toastTimes.serverFailure, operation });
  };

  const proxyErrorToForm = (failure: unknown) => {
    if (!form) return;
    const errors = getGraphQLErrors(failure);
    if (!errors.length && toastUnmappableErrors) toastOnError(failure);

    const named = errors.flatMap((error) => {
      const { translationKey } = error;
      return translationKey ? { error, field: fieldMapping[translationKey] ?? GENERAL_FIELD } : [];
    });
    if (toastUnmappableErrors) {
      for (const { error, field } of named)
        if (field === GENERAL_FIELD) toast(error, failedOperationOf(failure));
    }
    for (const { error, field } of named) {
      const message = t(serverErrorKey(getTranslationKey(error)), getErrorValues(error) ?? undefined);
      form.setError(field, { type: 'manual', message });
    }
  };

  return { toastOnError, proxyErrorToForm };
};
