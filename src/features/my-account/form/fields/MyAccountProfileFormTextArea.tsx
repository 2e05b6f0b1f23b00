/*
 * Draws a tall text input with a line below it that holds the error on the left and the length on
 * the right. The input's own error message is switched off and `ErrorMessage` takes its place, so
 * that both share one row. The length is read from the form on each render and so follows the
 * typing.
 */
import { useId } from 'react';
import { View } from 'react-native';
import type { FormContract } from '@/mobile-ui-library/form/FormContract';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { t } from '@/translations/i18n';
import { translateIfExists } from '@/translations/translateIfExists';
import type { MyAccountProfileFormField } from '../MyAccountProfileFormField';
import { ErrorMessage } from './ErrorMessage';

type Props = FormContract & { field: MyAccountProfileFormField };
type Limits = NonNullable<MyAccountProfileFormField['counter']>;

/**
 * With a maximum of 500 and a minimum of 20, twelve letters give "12/500" and the translated
 * minimum in brackets; without a maximum just "12". `length` counts UTF-16 units, so an emoji
 * counts as two or more.
 */
const describeLength = (text: string, { minCharLimit, maxCharLimit }: Limits) =>
  maxCharLimit
    ? `${text.length}/${maxCharLimit} (${t('myAccount:minCharacters', { value: minCharLimit })})`
    : String(text.length);

/** A text of several lines with its error and its length. */
export const MyAccountProfileFormTextArea = ({ field, ...form }: Props) => {
  const { name, placeholder, description, label, counter } = field;
  // Links the input to the error line below, so that a screen reader can read the error as its
  // description.
  const errorId = useId();
  return (
    <View className="gap-100">
      <TextField
        {...form}
        multiline
        numberOfLines={4}
        placeholder={placeholder && t(placeholder)}
        label={label && t(label)}
        description={translateIfExists(t, description)}
        validateOnChange
        hideErrorMessage
        aria-describedby={errorId}
        isClearable={false}
        style={{ height: 120 }}
      />
      <View className="flex-row justify-between gap-200">
        <ErrorMessage id={errorId} name={name} errors={{ [name]: form.error }} style={{ flex: 1 }} />
        {counter && (
          <TextPCaption className="text-content-secondary">
            {describeLength(String(form.watch(name) ?? ''), counter)}
          </TextPCaption>
        )}
      </View>
    </View>
  );
};
