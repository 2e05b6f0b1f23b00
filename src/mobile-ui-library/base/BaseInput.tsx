import { type ReactNode, type Ref, useState } from 'react';
import {
  Keyboard,
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useRestartHold } from '@/services/updates/useRestartHold';
import { t } from '@/translations/i18n';
import { BaseIcon } from '../icon/BaseIcon';
import { TouchableOpacity } from '../TouchableOpacity';
import { TextPStandard } from '../text/TextPStandard';
import { joinClasses } from '../theme/joinClasses';
import { colors } from '../theme/theme';
import { ControlBorder } from './ControlBorder';
import { ControlNotes } from './ControlNotes';
import { FloatingLabel } from './FloatingLabel';
import { maskChange, maskText } from './maskText';
import { ShowHidePasswordIcon } from './ShowHidePasswordIcon';
import { useControlDescription } from './useControlDescription';

type OwnEvents = 'onBlur' | 'onFocus' | 'onChange' | 'onChangeText' | 'onSubmitEditing' | 'style';

export type BaseInputProps = Omit<TextInputProps, OwnEvents> & {
  ref?: Ref<TextInput>;
  onChangeText: (text: string) => void;
  /** What a masked input holds without the mask's own signs. */
  onChangeExtractedText?: (text: string) => void;
  onBlur?: (text: string) => void;
  onSubmit?: (text: string) => void;
  onClear?: () => void;
  /** A label that always stands above the text. Without it the placeholder is one that moves. */
  label?: string;
  disablePlaceholderRenderedAsLabel?: boolean;
  /** Also marks the label. */
  isRequired?: boolean;
  'aria-required'?: boolean;
  'aria-describedby'?: string;
  hasError?: boolean;
  errorMessage?: ReactNode;
  description?: string;
  disabled?: boolean;
  isClearable?: boolean;
  showInputAccessoryView?: boolean;
  /** A text, such as a currency, stands on one line with what is typed. */
  prefix?: ReactNode;
  postfix?: ReactNode;
  /** "[0]" is a digit, "[9]" one that may be missing, all else stands as written. */
  mask?: string;
  /** Takes out of a text what the mask has no place for. */
  prepareText?: (text: string) => string;
  /** What becomes of the text when the input is left. */
  tidyText?: (text: string) => string;
  style?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  /** The form knows whether the text is saved. Without one, a typed text never is. */
  isOfForm?: boolean;
};

// Reaches to its left neighbour only, so that a press on the eye never empties the field.
const CLEAR_AREA = { top: 16, right: 16, bottom: 16, left: 4 };

/** A phone begins an input of several lines with one, however many it has; browsers give each of them this room. */
const LINE_ROOM = 24;

const trim = (text: string) => text.trim();
const asTyped = (text: string) => text;

export const BaseInput = ({
  value = '',
  onChangeText,
  onChangeExtractedText,
  onBlur,
  onSubmit,
  onClear,
  label,
  placeholder,
  disablePlaceholderRenderedAsLabel = false,
  isRequired,
  'aria-required': isNeeded,
  hasError,
  errorMessage,
  description,
  accessibilityHint,
  'aria-describedby': otherNotesId,
  disabled = false,
  secureTextEntry,
  multiline = false,
  numberOfLines = 1,
  keyboardType = 'default',
  isClearable,
  showInputAccessoryView = false,
  prefix,
  postfix,
  mask,
  prepareText = asTyped,
  tidyText = trim,
  style,
  textInputStyle,
  isOfForm = false,
  ...props
}: BaseInputProps) => {
  const [isFocused, setIsFocused] = useState(false);
  const [isTyped, setIsTyped] = useState(false);
  useRestartHold(isTyped && value !== '' && !isOfForm);
  const [isPasswordShown, setIsPasswordShown] = useState(false);
  const floating = label ?? (disablePlaceholderRenderedAsLabel ? undefined : placeholder);
  const isRaised = label !== undefined || isFocused || value !== '';
  const name = props.accessibilityLabel ?? label ?? placeholder;
  const isLabelled = floating !== undefined && isRaised;

  const { notesId, described } = useControlDescription({
    isRequired,
    'aria-required': isNeeded,
    hasError,
    errorMessage,
    description,
    isFilled: value !== '',
    inputName: name,
    accessibilityHint,
    'aria-describedby': otherNotesId,
  });

  const beside = (content: ReactNode) =>
    typeof content === 'string' ? (
      <TextPStandard className={joinClasses('text-grey-500', isLabelled && 'pt-[12px]')}>
        {content}
      </TextPStandard>
    ) : (
      content
    );

  const change = (text: string) => {
    setIsTyped(true);
    const typed = secureTextEntry ? text : prepareText(text.replace('  ', ' '));
    const masked = mask ? maskChange(mask, value, typed) : undefined;
    onChangeText(masked?.formatted ?? typed);
    onChangeExtractedText?.(masked?.extracted ?? '');
  };
  const leave = () => {
    setIsFocused(false);
    const tidied = mask ? maskText(mask, value).formatted : tidyText(value);
    const text = secureTextEntry ? value : tidied;
    onBlur?.(text);
    if (!secureTextEntry) onChangeText(text);
  };

  return (
    <View className="w-full">
      <View
        className={joinClasses(
          'w-full flex-row items-center rounded-[8px] border border-transparent',
          multiline ? 'min-h-[48px]' : 'h-[48px]',
          disabled && 'bg-action-disabled',
        )}
        style={style}
      >
        {prefix && <View className="ml-[10px]">{beside(prefix)}</View>}
        <View className="h-full flex-1">
          {floating !== undefined && (
            <FloatingLabel
              text={floating}
              isRaised={isRaised}
              isRequired={isRequired}
              hasError={hasError}
              numberOfLines={numberOfLines}
              left={prefix ? 10 : 16}
            />
          )}
          {/* biome-ignore lint/correctness/noRestrictedElements: here it holds the restart off */}
          <TextInput
            autoCapitalize="none"
            textContentType="oneTimeCode"
            autoComplete="off"
            placeholderTextColor={colors['grey-500']}
            {...described}
            {...props}
            accessibilityLabel={name}
            allowFontScaling={false}
            value={value}
            placeholder={label !== undefined || disablePlaceholderRenderedAsLabel ? placeholder : undefined}
            editable={!disabled}
            secureTextEntry={secureTextEntry && !isPasswordShown}
            multiline={multiline}
            numberOfLines={numberOfLines}
            keyboardType={keyboardType}
            inputAccessoryViewID={showInputAccessoryView ? 'inputAccessoryViewID' : undefined}
            // The newer `submitBehavior` is unknown to browsers.
            blurOnSubmit={false}
            onFocus={() => setIsFocused(true)}
            onBlur={leave}
            onChangeText={change}
            onSubmitEditing={() => {
              if (onSubmit) onSubmit(value);
              else if (!multiline) Keyboard.dismiss();
            }}
            // Android's own padding would push the text up against its label.
            className={joinClasses(
              'flex-1 resize-none py-0 pr-100 font-text text-[16px] outline-none',
              prefix ? 'pl-[10px]' : 'pl-300',
              disabled ? 'text-grey-500' : 'text-black',
              // What scrolls in a higher box must stay below its label, which padding would not do.
              floating !== undefined && multiline && 'mt-[22px]',
              isLabelled && !multiline && 'pt-[12px]',
            )}
            style={[
              multiline && { textAlignVertical: 'top', minHeight: numberOfLines * LINE_ROOM },
              textInputStyle,
            ]}
          />
        </View>
        {postfix && <View className="mr-[10px]">{beside(postfix)}</View>}
        {secureTextEntry && (
          <ShowHidePasswordIcon
            isShown={isPasswordShown}
            onPress={() => setIsPasswordShown(!isPasswordShown)}
          />
        )}
        {!disabled && (isClearable ?? keyboardType === 'default') && value !== '' && (
          <TouchableOpacity
            role="button"
            aria-label={[t('common:clear'), name].filter(Boolean).join(' ')}
            hitSlop={CLEAR_AREA}
            className="mr-[10px]"
            onPress={() => {
              onClear?.();
              onChangeText('');
            }}
          >
            <BaseIcon name="Close" style={{ fontSize: 16, color: colors['grey-500'] }} />
          </TouchableOpacity>
        )}
        <ControlBorder isActive={isFocused} hasError={hasError} />
      </View>
      <ControlNotes id={notesId} errorMessage={errorMessage} description={description} />
    </View>
  );
};
