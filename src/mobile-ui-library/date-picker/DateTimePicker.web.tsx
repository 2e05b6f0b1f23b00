/*
 * Puts the browser's own date input into the card. Typed text stays a string in local state and
 * becomes a date only on confirming.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { useState } from 'react';
import { DateTimePickerCard } from './DateTimePickerCard';
import type { DateTimePickerProps } from './DateTimePickerProps';

/**
 * The input reads and writes its value and limits in these forms, as local time: 2024-03-05 or
 * 2024-03-05T14:30.
 */
const FORMAT = { date: 'yyyy-MM-dd', datetime: "yyyy-MM-dd'T'HH:mm" };

export const DateTimePicker = ({
  isVisible,
  title,
  mode,
  date,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: DateTimePickerProps) => {
  // Undefined until the first change, and until then the input shows `date`.
  const [typed, setTyped] = useState<string>();
  const write = (value?: Date) => value && format(value, FORMAT[mode]);
  const confirm = () => {
    // A day alone would be read as midnight in Greenwich, which is the day before in America.
    const chosen = typed ? new Date(mode === 'date' ? `${typed}T00:00` : typed) : date;
    // `new Date` doesn't throw on text it can't read but gives an invalid date, which is held back
    // here.
    if (isValid(chosen)) onConfirm(chosen);
  };
  return (
    <DateTimePickerCard isVisible={isVisible} title={title} onConfirm={confirm} onCancel={onCancel}>
      <input
        type={mode === 'date' ? 'date' : 'datetime-local'}
        aria-label={title ?? mode}
        className="h-[48px] w-full rounded-[8px] border border-grey-300 px-300 font-text text-[16px]"
        value={typed ?? write(date)}
        min={write(minimumDate)}
        max={write(maximumDate)}
        onChange={(event) => setTyped(event.target.value)}
      />
    </DateTimePickerCard>
  );
};
