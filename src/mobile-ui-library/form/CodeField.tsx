/*
 * Takes a code through one transparent input that lies over drawn cells. The form owns the code:
 * typing, pasting and a press on a cell go through `change`, and `watch` brings the value back to
 * both the cells and the input. A server's error is tied to the code that was in the field when it
 * arrived.
 */
import { useRef, useState } from 'react';
import { TextInput, type TextInputProps, View } from 'react-native';
import { CODE_LENGTH } from '@/shared-common/codeLength';
import { t } from '@/translations/i18n';
import { serverErrorKey } from '@/translations/serverErrorKey';
import { useControlDescription } from '../base/useControlDescription';
import { LiveRegion } from '../LiveRegion';
import { TextPCaption } from '../text/TextPCaption';
import { CodeCells } from './CodeCells';
import type { FormContract } from './FormContract';
import { fieldErrorText } from './fieldErrorText';
import { useDelayedAutoFocus } from './useDelayedAutoFocus';
import { useRegistration } from './useRegisterFormField';

type Props = FormContract &
  Pick<
    TextInputProps,
    'keyboardType' | 'autoCapitalize' | 'accessibilityLabel' | 'accessibilityHint' | 'testID'
  > & {
    /** The key of an error that the server returned. It wins over the form's own, until the code is changed. */
    serverError?: string;
    cellCount?: number;
    autoFocus?: boolean;
    isLarge?: boolean;
  };

/** A one-time code. */
export const CodeField = ({
  name,
  register,
  unregister,
  watch,
  setValue,
  error,
  serverError,
  cellCount = CODE_LENGTH,
  autoFocus = false,
  isLarge = false,
  keyboardType = 'number-pad',
  accessibilityLabel = t('login:2faModal.title'),
  accessibilityHint,
  ...props
}: Props) => {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  useRegistration({ name, register, unregister });
  useDelayedAutoFocus(input, autoFocus);

  // A missing value becomes an empty code, so the input stays controlled and `code.length` can
  // point at the cell that gets the cursor.
  const code = String(watch(name) || '');
  // What was found wrong is right as soon as it is corrected.
  const change = (text: string) =>
    setValue(name, text, { shouldValidate: Boolean(error), shouldDirty: true });
  // The server's error together with the code it was given for.
  const [refused, setRefused] = useState({ serverError, code });
  // Setting state while rendering makes React render again at once, before the outdated pair
  // reaches the screen. The comparison ends this after one extra pass, as both sides are then
  // equal.
  if (refused.serverError !== serverError) setRefused({ serverError, code });
  // If 1234 was refused, typing 1235 hides the refusal, and returning to 1234 shows it again.
  const refusal = refused.code === code ? serverError : undefined;
  const errorMessage = refusal ? t(serverErrorKey(refusal)) : fieldErrorText(error);
  const { notesId, described } = useControlDescription({
    isRequired: true,
    hasError: Boolean(error || refusal),
    errorMessage,
    isFilled: code !== '',
    inputName: accessibilityLabel,
    accessibilityHint,
  });

  // In `onChangeText`, white space goes before the text is cut to `cellCount`: with six cells a
  // pasted "123 456" keeps its six digits, where cutting first would lose the last one.
  return (
    <View className="w-full items-center">
      <CodeCells
        code={code}
        cellCount={cellCount}
        isFocused={isFocused}
        hasError={Boolean(error)}
        isLarge={isLarge}
        onCutBack={change}
      >
        {/* biome-ignore lint/correctness/noRestrictedElements: its form knows what is typed */}
        <TextInput
          ref={input}
          accessibilityLabel={accessibilityLabel}
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          {...described}
          {...props}
          keyboardType={keyboardType}
          value={code}
          caretHidden
          className="absolute inset-0 text-transparent outline-none"
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onChangeText={(text) => change(text.replace(/\s/g, '').slice(0, cellCount))}
        />
      </CodeCells>
      <View id={notesId}>
        <LiveRegion>
          {errorMessage ? (
            <TextPCaption className="mt-100 text-center text-red-500">{errorMessage}</TextPCaption>
          ) : null}
        </LiveRegion>
      </View>
    </View>
  );
};
