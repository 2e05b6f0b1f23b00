import { type ComponentProps, useState } from 'react';
import { tidyPrice } from '@/shared-frontend/format/readPrice';
import { TextField } from './TextField';

type Props = ComponentProps<typeof TextField> & {
  /** For a form that holds no pence. Without it such a form would take them away while they are typed. */
  isWhole?: boolean;
};

/** A price as people write it. The form holds what was understood, and the field shows that once it is left. */
export const PriceField = ({ watch, setValue, isWhole = false, ...props }: Props) => {
  const [typed, setTyped] = useState('');
  const tidy = (text: string) => tidyPrice(text, isWhole);
  /** A form that holds numbers has none for a slip, which stays in sight all the same. */
  const isTyped = (held: unknown) => Number.isNaN(held) || tidy(typed) === String(held ?? '');
  return (
    <TextField
      keyboardType="decimal-pad"
      {...props}
      tidyText={tidy}
      watch={(name) => (isTyped(watch(name)) ? typed : watch(name))}
      setValue={(name, value, options) => {
        setTyped(String(value));
        setValue(name, tidy(String(value)), options);
      }}
    />
  );
};
