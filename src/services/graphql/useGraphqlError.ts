import type { Translate } from '@/translations/i18n';
import { serverErrorKey } from '@/translations/serverErrorKey';
import { getGraphQLErrors, isCustomApolloError, type ServerGraphQLError } from './errors';
import { getErrorValues, getTranslationKey, UNKNOWN_ERROR_KEY } from './getTranslationKey';
import { isCutOff } from './isCutOff';

const GENERAL_FIELD = '_general';
const TIME_TO_LIVE = 10_000;

type Notify = (key: string, options: { i18nVariables?: Record<string, unknown>; timeToLive: number }) => void;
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

  const toast = (error: ServerGraphQLError) =>
    notify(serverErrorKey(getTranslationKey(error)), {
      i18nVariables: getErrorValues(error) ?? undefined,
      timeToLive: TIME_TO_LIVE,
    });

  const toastOnError = (failure: unknown) => {
    if (isCutOff(failure)) return;
    const errors = isCustomApolloError(failure) ? getGraphQLErrors(failure) : [];
    for (const error of errors) toast(error);
    if (!errors.length) notify(UNKNOWN_ERROR_KEY, { timeToLive: TIME_TO_LIVE });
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
      for (const { error, field } of named) if (field === GENERAL_FIELD) toast(error);
    }
    for (const { error, field } of named) {
      const message = t(serverErrorKey(getTranslationKey(error)), getErrorValues(error) ?? undefined);
      form.setError(field, { type: 'manual', message });
    }
  };

  return { toastOnError, proxyErrorToForm };
};
