import { CheckboxField } from '../CheckboxField';
import { CodeField } from '../CodeField';
import { DatePickerField } from '../DatePickerField';
import { EmailField } from '../EmailField';
import { LocationField } from '../LocationField';
import { NewPasswordField } from '../NewPasswordField';
import { NumberField } from '../NumberField';
import { PersonNameField } from '../PersonNameField';
import { PhoneNumberField } from '../PhoneNumberField';
import { PriceField } from '../PriceField';
import { SelectField } from '../SelectField';
import { TextField } from '../TextField';

/** The form fields in one record. Code that needs one imports its file, so that it loads no other. */
export const Form = {
  TextField,
  SelectField,
  CheckboxField,
  PhoneNumberField,
  CodeField,
  DatePickerField,
  LocationField,
  EmailField,
  NewPasswordField,
  NumberField,
  PersonNameField,
  PriceField,
} as const;
