/*
 * Shows the form fields of the design system wired to one form. The form object is spread into
 * each field, and errors flow back through `formState`. Pressing the button runs `resolver`; its
 * errors appear at the fields, and when there are none the empty submit handler does nothing.
 */
import type { Resolver } from 'react-hook-form';
import { Button } from '@/mobile-ui-library/button/Button';
import { CheckboxField } from '@/mobile-ui-library/form/CheckboxField';
import { CodeField } from '@/mobile-ui-library/form/CodeField';
import { DatePickerField } from '@/mobile-ui-library/form/DatePickerField';
import { LocationField } from '@/mobile-ui-library/form/LocationField';
import { PhoneNumberField } from '@/mobile-ui-library/form/PhoneNumberField';
import { SelectField } from '@/mobile-ui-library/form/SelectField';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { PasswordValidationHint } from '@/mobile-ui-library/PasswordValidationHint';
import { UserInfoSelector } from '@/mobile-ui-library/user-info/UserInfoSelector';
import { GallerySection } from './GallerySection';

/**
 * `password`, `born`, `type` and `phoneNumber` have no entry in `rules`, so they never stop the
 * form from being submitted.
 */
type Values = {
  email: string;
  password: string;
  sort: string;
  agreed: boolean;
  code: string;
  born?: Date;
  location?: object;
  type: string;
  phoneNumber: { countryCode: string; number: string; extension: string };
};

/**
 * Maps a field to the key of its error message. The keys must be field names, since `resolver`
 * uses them to look up the values.
 */
const rules: Partial<Record<keyof Values, string>> = {
  email: 'field.required',
  sort: 'field.required',
  agreed: 'field.booleanTrue',
  code: 'field.required',
  location: 'field.locationRequired',
};

/** Every field of the rules must be filled in. */
const resolver: Resolver<Values> = async (values) => {
  // A field is broken when its value is falsy: an empty text, `false` or `undefined`. Nothing else
  // is tested, so any text passes as an email and even an empty object passes as a location.
  const broken = Object.entries(rules).filter(([name]) => !values[name as keyof Values]);
  if (broken.length === 0) return { values, errors: {} };
  // With only `sort` and `agreed` unfilled, the errors are `sort` with `field.required` and
  // `agreed` with `field.booleanTrue`. `message` carries an object with a key instead of finished
  // text.
  return {
    values: {},
    errors: Object.fromEntries(broken.map(([name, key]) => [name, { type: 'required', message: { key } }])),
  };
};

/**
 * These values become part of the text keys, such as `accountTypes:Breeder.title`, so their
 * spelling and capitals matter.
 */
const accountTypes = ['Individual', 'Breeder', 'Rescue'];
const sorts = [{ value: 'new', key: 'listings:fromNewest' }];

export const FormGallery = () => {
  const form = useForm<Values>({ resolver });
  const { errors } = form.formState;
  return (
    <GallerySection title="A form" testID="gallery-form">
      <TextField {...form} name="email" placeholder="Email" error={errors.email} validateOnBlur />
      <TextField {...form} name="password" placeholder="Password" secureTextEntry error={errors.password} />
      <PasswordValidationHint />
      <PasswordValidationHint error={{}} />
      <SelectField {...form} name="sort" placeholder="Sort by" options={sorts} error={errors.sort} />
      <PhoneNumberField {...form} errors={errors} showExtensionInput />
      <DatePickerField {...form} name="born" placeholder="Date of birth" error={errors.born} />
      <LocationField {...form} name="location" placeholder="Postcode" error={errors.location} />
      <CodeField {...form} name="code" error={errors.code} />
      <UserInfoSelector
        {...form}
        name="type"
        userInfo={accountTypes}
        makeTitle={(value) => `accountTypes:${value}.title`}
        makeDescription={(value) => `accountTypes:${value}.description`}
      />
      <CheckboxField {...form} name="agreed" label="I have read the terms" error={errors.agreed} />
      <Button size="large" onPress={form.handleSubmit(() => {})}>
        Check the form
      </Button>
    </GallerySection>
  );
};
