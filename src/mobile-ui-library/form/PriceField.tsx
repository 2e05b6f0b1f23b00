import { type ComponentProps, useState } from 'react';
import { readPrice } from '@/shared-frontend/format/readPrice';
import { TextField } from './TextField';

const understand = (text: string) => String(readPrice(text) ?? text.trim());

/** A price as people write it. The form holds what was understood, and the field shows that once it is left. */
export const PriceField = ({ watch, setValue, ...props }: ComponentProps<typeof TextField>) => {
  const [typed, setTyped] = useState('');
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
