import { type ReactNode, useId } from 'react';
import { t } from '@/translations/i18n';

type Control = {
  isRequired?: boolean;
  'aria-required'?: boolean;
  hasError?: boolean;
  errorMessage?: ReactNode;
  description?: ReactNode;
};

/**
 * What screen readers tell of a control beside its name, also when they come back to it: browsers by marks and by
 * the notes with this id, phones by a hint.
 */
export const useControlDescription = ({
  'aria-required': isNeeded = false,
  isRequired = isNeeded,
  hasError,
  errorMessage,
  description,
}: Control) => {
  const notesId = useId();
  const hints = [errorMessage || (isRequired && t('validation:field.required')), description];
  return {
    notesId,
    described: {
      'aria-required': isRequired,
      'aria-invalid': hasError,
      'aria-describedby': errorMessage || description ? notesId : undefined,
      accessibilityHint: hints.filter((hint) => hint && typeof hint === 'string').join(' ') || undefined,
    },
  };
};
