/*
 * Opens Android's dialogs when it becomes visible and draws nothing itself. Each dialog is wrapped
 * in a promise, so date and time can be awaited in turn.
 */
import { type AndroidNativeProps, DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import type { DateTimePickerProps } from './DateTimePickerProps';

const ask = (mode: 'date' | 'time', options: AndroidNativeProps) =>
  new Promise<Date | undefined>((resolve) => {
    DateTimePickerAndroid.open({
      ...options,
      mode,
      is24Hour: true,
      onValueChange: (_event, date) => resolve(date),
      // Leaving a dialog counts as an answer too; without it the awaiting code would hang.
      onDismiss: () => resolve(undefined),
      onError: () => resolve(undefined),
    });
  });

/** Android's own dialogs. It has none for date and time at once, so the time is asked for after the date. */
export const DateTimePicker = ({
  isVisible,
  mode,
  date,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: DateTimePickerProps) => {
  const open = useEffectEvent(async () => {
    const day = await ask('date', { value: date, minimumDate, maximumDate });
    // The time dialog starts from the picked day. Dismissing it gives undefined, which drops that
    // day as well and cancels.
    const chosen = day && mode === 'datetime' ? await ask('time', { value: day }) : day;
    if (chosen) onConfirm(chosen);
    else onCancel();
  });
  useEffect(() => {
    if (isVisible) open();
  }, [isVisible]);
  return null;
};
