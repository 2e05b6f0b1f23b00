import type { ComponentProps } from 'react';
import { TextField } from './TextField';

/** A number. Where people write a comma, the form holds a point. */
export const NumberField = ({ setValue, ...props }: ComponentProps<typeof TextField>) => (
  <TextField
    keyboardType="decimal-pad"
    {...props}
    setValue={(name, value, options) => setValue(name, String(value).replace(',', '.'), options)}
  />
);
