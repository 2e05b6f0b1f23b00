import { CheckboxField } from './CheckboxField';
import { CodeField } from './CodeField';
import { DatePickerField } from './DatePickerField';
import { LocationField } from './LocationField';
import { PhoneNumberField } from './PhoneNumberField';
import { SelectField } from './SelectField';
import { TextField } from './TextField';

/** The form fields in one record. Code that needs one imports its file, so that it loads no other. */
export const Form = {
  TextField,
  SelectField,
  CheckboxField,
  PhoneNumberField,
  CodeField,
  DatePickerField,
  LocationField,
} as const;
