/*
 * Shows a date in a box that looks like an input and opens a date picker when pressed. The value
 * belongs to the caller: confirming closes the picker and hands the date to `onChange`, and the
 * box shows it only once it comes back as `value`. Cancelling just closes.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { DateTimePicker } from '../date-picker/DateTimePicker';
import type { DateTimePickerProps } from '../date-picker/DateTimePickerProps';
import { BaseIcon } from '../icon/BaseIcon';
import { TouchableOpacity } from '../TouchableOpacity';
import { TextPStandard } from '../text/TextPStandard';
import { colors } from '../theme/theme';
import { ControlBorder } from './ControlBorder';
import { ControlNotes } from './ControlNotes';
import { FloatingLabel } from './FloatingLabel';
import { useControlDescription } from './useControlDescription';

type Props = Partial<Pick<DateTimePickerProps, 'mode'>> &
  Pick<DateTimePickerProps, 'minimumDate' | 'maximumDate' | 'cancelTextIOS' | 'confirmTextIOS'> & {
    title?: string;
    value?: Date;
    onChange: (date: Date) => void;
    hasError?: boolean;
    errorMessage?: ReactNode;
    disabled?: boolean;
    /** Also marks the label. */
    isRequired?: boolean;
    'aria-required'?: boolean;
  };

/**
 * The keys are the picker's modes. Five past two in the afternoon of 5 March 2024 reads
 * "2024-03-05" as a date and "2024-03-05, 14:05" as a datetime.
 */
const FORMAT = { date: 'yyyy-MM-dd', datetime: 'yyyy-MM-dd, HH:mm' };

export const BaseDatePicker = ({
  title,
  mode = 'date',
  value,
  onChange,
  hasError,
  errorMessage,
  disabled,
  isRequired,
  'aria-required': isNeeded,
  ...limits
}: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  // The time of the last press, used both as the picker's key and as its starting date when there
  // is no value. It is kept in state because a time read while rendering would give a new key, and
  // so a new picker, on every render.
  const [openedAt, setOpenedAt] = useState(0);
  // An invalid `Date` counts as no date. `format` would throw on one, and the label would rise
  // over an empty box.
  const date = isValid(value) ? value : undefined;
  // Undefined without a date, and then left out of the spoken name: "Birthday, 2024-03-05" becomes
  // "Birthday".
  const text = date && format(date, FORMAT[mode]);
  const { notesId, described } = useControlDescription({
    isRequired,
    'aria-required': isNeeded,
    hasError,
    errorMessage,
    isFilled: date !== undefined,
  });
  return (
    <View className="w-full">
      <TouchableOpacity
        {...described}
        role="button"
        aria-label={[title, text].filter(Boolean).join(', ')}
        disabled={disabled}
        className="h-[48px] w-full flex-row items-center justify-between rounded-[8px] border border-transparent"
        onPress={() => {
          // Set together with the open flag, so the new picker is mounted already open.
          setOpenedAt(Date.now());
          setIsOpen(true);
        }}
      >
        {title ? (
          <FloatingLabel text={title} isRaised={!!date} isRequired={isRequired} raisedTop={4} />
        ) : null}
        <TextPStandard
          numberOfLines={1}
          className={`w-[80%] pl-300 pt-[10px] ${hasError ? 'text-red-500' : 'text-black'}`}
        >
          {text}
        </TextPStandard>
        <View className="absolute right-[12px]">
          <BaseIcon name="DatePicker" style={{ fontSize: 24, color: colors['grey-700'] }} />
        </View>
        <ControlBorder isActive={isOpen} hasError={hasError} />
      </TouchableOpacity>
      <ControlNotes id={notesId} errorMessage={errorMessage} />
      <DateTimePicker
        // Begins anew each time: what was turned to and then cancelled is forgotten.
        key={openedAt}
        {...limits}
        title={title}
        isVisible={isOpen}
        mode={mode}
        date={date ?? new Date(openedAt)}
        onConfirm={(chosen) => {
          setIsOpen(false);
          onChange(chosen);
        }}
        onCancel={() => setIsOpen(false)}
      />
    </View>
  );
};
