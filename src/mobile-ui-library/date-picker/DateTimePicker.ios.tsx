/*
 * Shows the platform's spinner inside a card and keeps what is turned to in local state. Nothing
 * reaches the caller until the confirm button passes that date on.
 */
import PlatformPicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { colors } from '../theme/theme';
import { DateTimePickerCard } from './DateTimePickerCard';
import type { DateTimePickerProps } from './DateTimePickerProps';

export const DateTimePicker = ({
  isVisible,
  title,
  mode,
  date,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
  cancelTextIOS,
  confirmTextIOS,
}: DateTimePickerProps) => {
  // Undefined until the spinner first moves, so confirming an untouched picker returns `date`.
  // From then on it wins over `date`.
  const [chosen, setChosen] = useState<Date>();
  return (
    <DateTimePickerCard
      isVisible={isVisible}
      title={title}
      cancelText={cancelTextIOS}
      confirmText={confirmTextIOS}
      onConfirm={() => onConfirm(chosen ?? date)}
      onCancel={onCancel}
    >
      <PlatformPicker
        mode={mode}
        display="spinner"
        value={chosen ?? date}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        accentColor={colors['green-500']}
        onValueChange={(_event, next) => setChosen(next)}
      />
    </DateTimePickerCard>
  );
};
