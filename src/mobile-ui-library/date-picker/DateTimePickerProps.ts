export type DateTimePickerProps = {
  isVisible: boolean;
  /** The name of the field that opened it. */
  title?: string;
  mode: 'date' | 'datetime';
  /** Where the picker opens. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  cancelTextIOS?: string;
  confirmTextIOS?: string;
};
