import { useRef, useState } from 'react';
import { type GestureResponderEvent, TextInput, type TextInputProps, View } from 'react-native';
import { t } from '@/translations/i18n';
import { serverErrorKey } from '@/translations/serverErrorKey';
import { LiveRegion } from '../LiveRegion';
import { TextPCaption } from '../text/TextPCaption';
import { CodeCell } from './CodeCell';
import type { FormContract } from './FormContract';
import { codeFieldError } from './fieldErrorText';
import { useDelayedAutoFocus } from './useDelayedAutoFocus';
import { useRegistration } from './useRegisterFormField';

type Props = FormContract &
  Pick<TextInputProps, 'keyboardType' | 'autoCapitalize' | 'accessibilityLabel' | 'testID'> & {
    /** The key of an error that the server returned. It wins over the form's own. */
    serverError?: string;
    cellCount?: number;
    autoFocus?: boolean;
  };

const CELL_WIDTH = 48;

/** The cells of a one-time code, over one input that the keyboard and pasting reach. */
export const CodeField = ({
  name,
  register,
  unregister,
  watch,
  setValue,
  error,
  serverError,
  cellCount = 6,
  autoFocus = false,
  keyboardType = 'number-pad',
  ...props
}: Props) => {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  useRegistration({ name, register, unregister });
  useDelayedAutoFocus(input, autoFocus);

  const code = String(watch(name) || '');
  const cutBackTo = (event: GestureResponderEvent) => {
    const cell = Math.floor(event.nativeEvent.locationX / CELL_WIDTH);
    if (cell < code.length) setValue(name, code.slice(0, Math.max(cell, 0)));
    return false; // the touch stays the input's
  };
  const message = serverError ? t(serverErrorKey(serverError)) : codeFieldError(error);

  return (
    <View className="items-center">
      <View onStartShouldSetResponderCapture={cutBackTo}>
        <View className="flex-row" aria-hidden>
          {Array.from({ length: cellCount }, (_, index) => index).map((index) => (
            <CodeCell
              key={index}
              symbol={code[index]}
              isFocused={isFocused && index === code.length}
              hasError={Boolean(error)}
            />
          ))}
        </View>
        <TextInput
          ref={input}
          accessibilityLabel={t('login:2faModal.title')}
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          {...props}
          keyboardType={keyboardType}
          value={code}
          caretHidden
          className="absolute inset-0 text-transparent outline-none"
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onChangeText={(text) => setValue(name, text.replace(/\s/g, '').slice(0, cellCount))}
        />
      </View>
      <LiveRegion>
        {message ? <TextPCaption className="mt-100 text-center text-red-500">{message}</TextPCaption> : null}
      </LiveRegion>
    </View>
  );
};
