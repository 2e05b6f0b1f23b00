import { type ReactNode, useId } from 'react';
import { Platform } from 'react-native';
import { t } from '@/translations/i18n';

type Control = {
  isRequired?: boolean;
  'aria-required'?: boolean;
  hasError?: boolean;
  errorMessage?: ReactNode;
  description?: ReactNode;
  /** Then it needs nothing more: "This field is required." would sound like a complaint. */
  isFilled?: boolean;
  /** What a text input is called: once it is filled, Android reads its text in place of the label. */
  inputName?: string;
  /** Said in place of the error, for a control that has its rules or its error elsewhere. */
  accessibilityHint?: string;
  /** Where that stands, for browsers. */
  'aria-describedby'?: string;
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
  isFilled = false,
  inputName,
  accessibilityHint,
  'aria-describedby': otherNotesId,
}: Control) => {
  const notesId = useId();
  const found =
    accessibilityHint || errorMessage || (isRequired && !isFilled && t('validation:field.required'));
  const hint = [found, description].filter((text) => text && typeof text === 'string').join(' ');
  const notes = [(errorMessage || description) && notesId, otherNotesId];
  return {
    notesId,
    described: {
      'aria-required': isRequired,
      'aria-invalid': hasError,
      'aria-describedby': notes.filter(Boolean).join(' ') || undefined,
      accessibilityHint:
        [Platform.OS === 'android' && isFilled && inputName, hint].filter(Boolean).join(', ') || undefined,
    },
  };
};
