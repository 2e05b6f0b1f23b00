import { type ComponentProps, useState } from 'react';
import { readPrice } from '@/shared-frontend/format/readPrice';
import { TextField } from './TextField';

type Props = ComponentProps<typeof TextField> & {
  /** For a form that holds no pence. Without it such a form would take them away while they are typed. */
  isWhole?: boolean;
};

/** A price as people write it. The form holds what was understood, and the field shows that once it is left. */
export const PriceField = ({ watch, setValue, isWhole = false, ...props }: Props) => {
  const [typed, setTyped] = useState('');
  const understand = (text: string) => {
    const price = readPrice(text);
    if (price === undefined) return text.trim();
    return String(isWhole ? Math.trunc(price) : price);
  };
  return (
    <TextField
      keyboardType="decimal-pad"
      {...props}
      tidyText={understand}
      watch={(name) => (understand(typed) === String(watch(name) ?? '') ? typed : watch(name))}
      setValue={(name, value, options) => {
        setTyped(String(value));
        setValue(name, understand(String(value)), options);
      }}
    />
  );
};
