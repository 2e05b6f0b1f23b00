/*
 * Turns a field description into the control that edits or shows it. The exported component picks
 * a drawing function by the field's `renderAs`, looks up the field's error in the form state, and
 * calls the drawing with its own props plus `bound`, the form methods tied to the field's name. A
 * drawing passes `bound` on to one control, or the whole form handle where a control works with
 * names of its own. Texts are mostly translated on the way, while some controls receive the keys
 * and translate them themselves. No state is held here: values stay in the form, and presses and
 * upload progress go out through the callbacks.
 */
import type { ReactNode } from 'react';
import { get } from 'react-hook-form';
import { CheckboxField } from '@/mobile-ui-library/form/CheckboxField';
import { DatePickerField } from '@/mobile-ui-library/form/DatePickerField';
import { EmailField } from '@/mobile-ui-library/form/EmailField';
import type { FieldError, FormContract } from '@/mobile-ui-library/form/FormContract';
import { LocationField } from '@/mobile-ui-library/form/LocationField';
import { NewPasswordField } from '@/mobile-ui-library/form/NewPasswordField';
import { PersonNameField } from '@/mobile-ui-library/form/PersonNameField';
import { SelectField } from '@/mobile-ui-library/form/SelectField';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { t } from '@/translations/i18n';
import { translateIfExists } from '@/translations/translateIfExists';
import { MyAccountProfileFormUploadBreederMediaField } from '../media/MyAccountProfileFormUploadBreederMediaField';
import { CategoriesFields } from './fields/CategoriesFields';
import { MyAccountCheckboxWithWarning } from './fields/MyAccountCheckboxWithWarning';
import { MyAccountProfileFormInfoText } from './fields/MyAccountProfileFormInfoText';
import { MyAccountProfileFormLabeledText } from './fields/MyAccountProfileFormLabeledText';
import { MyAccountProfileFormTextArea } from './fields/MyAccountProfileFormTextArea';
import { MyAccountProfileFormUploadField } from './fields/MyAccountProfileFormUploadField';
import { MyAccountProfileLicenseBreeds } from './fields/MyAccountProfileLicenseBreeds';
import { MyAccountProfilePreferredContactMethodField } from './fields/MyAccountProfilePreferredContactMethodField';
import { PhoneRow } from './fields/PhoneRow';
import type { GetImageUrl } from './fields/useUploadField';
import { getLocationError } from './locationErrors';
import {
  type MyAccountProfileFormField,
  type ProfileFormData,
  type ProfileFormHandle,
  MyAccountProfileFormFieldRenderAs as RenderAs,
} from './MyAccountProfileFormField';

/**
 * The optional callbacks serve single kinds of field, so a form without such fields can leave them
 * out.
 */
type Props = {
  field: MyAccountProfileFormField;
  form: ProfileFormHandle;
  data?: ProfileFormData;
  getImageUrl?: GetImageUrl;
  /**
   * Receives the name of the pressed field, not a chosen place.
   */
  onPlacePress: (name: string) => void;
  onPhoneChangePress: () => void;
  onRevealPress?: () => void;
  onDeletePhoneNumberPress?: () => void;
  onUploadingChange: (isUploading: boolean) => void;
};
/** `bound` ties a control to the field's value in the form. */
type Drawing = (props: Props & { bound: FormContract }) => ReactNode;

/**
 * For controls that expect a finished label. `i18nValues` fills the placeholders of the translated
 * text.
 */
const labelOf = ({ label, i18nValues }: MyAccountProfileFormField) => translateIfExists(t, label, i18nValues);
/**
 * Kept outside the drawing so that the style is the same object on each render.
 */
const noGap = { paddingBottom: 0 };

/**
 * `error` has to follow the spread of `bound`: the later prop wins, so the location control gets
 * the converted error and not the raw one.
 */
const renderGooglePlaces: Drawing = ({ field, bound, onPlacePress }) => (
  <LocationField
    {...bound}
    error={getLocationError(bound.error)}
    placeholder={translateIfExists(t, field.placeholder)}
    description={translateIfExists(t, field.description)}
    onPress={() => onPlacePress(field.name)}
  />
);

/**
 * The row needs the whole form handle because its inputs have names of their own, such as
 * "secondaryPhoneNumber.number", which `bound` with its single name can't offer.
 */
const renderPhoneNumber: Drawing = ({ field, form, data, onPhoneChangePress, onDeletePhoneNumberPress }) => (
  <PhoneRow
    field={field}
    form={form}
    data={data}
    onChangePress={onPhoneChangePress}
    onDeletePress={onDeletePhoneNumberPress}
  />
);

/**
 * Without an upload type nothing is drawn. The check also narrows the type, as the upload control
 * requires one.
 */
const renderUploadMedia: Drawing = ({ field, bound, getImageUrl, onUploadingChange }) =>
  field.uploadType && (
    <MyAccountProfileFormUploadField
      {...bound}
      field={field}
      uploadType={field.uploadType}
      getImageUrl={getImageUrl}
      onUploadingChange={onUploadingChange}
    />
  );

const renderDatePicker: Drawing = ({ field, bound }) => (
  <DatePickerField
    {...bound}
    placeholder={translateIfExists(t, field.placeholder)}
    disabled={field.disabled}
  />
);

/**
 * The stored value stays as it is and only the key becomes a label. Missing options give an empty
 * list, so the pickers still appear.
 */
const renderCategories: Drawing = ({ field, bound }) => (
  <CategoriesFields
    {...bound}
    placeholder={translateIfExists(t, field.placeholder)}
    options={(field.options ?? []).map(({ key, value }) => ({ value, label: translateIfExists(t, key) }))}
  />
);

/**
 * The control takes its name from `field`, which is the same name that `bound` carries.
 */
const renderBreeds: Drawing = ({ field, bound }) => (
  <MyAccountProfileLicenseBreeds {...bound} field={field} />
);

/**
 * The `undefined` after the spread overrides the error in `bound`, so the checkbox is given no
 * error to show. Moving it before the spread would bring the error back.
 */
const renderCheckbox: Drawing = ({ field, bound }) => (
  <CheckboxField
    {...bound}
    error={undefined}
    label={labelOf(field)}
    disabled={field.disabled}
    style={noGap}
  />
);

/**
 * Options go in untouched; unlike those of the categories, their keys are not translated here.
 */
const renderSelect: Drawing = ({ field, bound }) => (
  <SelectField {...bound} options={field.options} placeholder={translateIfExists(t, field.placeholder)} />
);

/**
 * Label, placeholder and description travel inside `field` as keys, because the text area
 * translates them itself.
 */
const renderTextArea: Drawing = ({ field, bound }) => (
  <MyAccountProfileFormTextArea {...bound} field={field} />
);

/**
 * Shows text only: nothing is registered in the form, and without `info` nothing is drawn.
 */
const renderInfoText: Drawing = ({ field: { info } }) => info && <MyAccountProfileFormInfoText info={info} />;

/**
 * Needs both parts. The label is still a key here, while the description is already the text to
 * show.
 */
const renderLabeledText: Drawing = ({ field: { label, description } }) =>
  label && description && <MyAccountProfileFormLabeledText label={label} description={description} />;

/**
 * Takes the whole form handle and no `bound`, so the error of this field has to be read from the
 * form by the control itself. Without an upload type nothing is drawn.
 */
const renderUploadBreederMedia: Drawing = ({ field, form, onUploadingChange }) =>
  field.uploadType && (
    <MyAccountProfileFormUploadBreederMediaField
      field={field}
      form={form}
      onUploadingChange={onUploadingChange}
    />
  );

/**
 * The title must be translated before it is handed over, since the control shows it as given and
 * also uses it as the name of the group.
 */
const renderPreferredContactMethod: Drawing = ({ field, bound }) => (
  <MyAccountProfilePreferredContactMethodField {...bound} title={labelOf(field)} />
);

/**
 * Overrides the error as the plain checkbox does. The warning comes from `helperText` and doesn't
 * depend on whether the box is ticked.
 */
const renderCheckboxWithWarningText: Drawing = ({ field, bound }) => (
  <MyAccountCheckboxWithWarning
    {...bound}
    error={undefined}
    label={labelOf(field)}
    disabled={field.disabled}
    warningText={translateIfExists(t, field.helperText)}
  />
);

/**
 * Not tied to a value: it reads nothing of the field, and its text is fixed. What gets revealed is
 * up to the owner of `onRevealPress`.
 */
const renderRevealOtherFieldsButton: Drawing = ({ onRevealPress }) => (
  <TouchableOpacity role="button" className="self-start" onPress={onRevealPress}>
    <TextH6SemiBold className="text-action-primary">
      {t('myAccount:profile.secondaryPhoneNumber.revealButton')}
    </TextH6SemiBold>
  </TouchableOpacity>
);

/**
 * Matches the exact names, so a nested name such as "owner.firstName" is not treated as a person's
 * name.
 */
const isPersonName = (name: string) => name === 'firstName' || name === 'lastName';

const plainFieldOf = ({ name, renderAs }: MyAccountProfileFormField) => {
  // The kind goes before the name: a field of kind Email gets the email control even if it is
  // called "firstName".
  if (renderAs === RenderAs.Email) return EmailField;
  return isPersonName(name) ? PersonNameField : TextField;
};

/**
 * Serves fields without a kind as well as the kinds Password and Email, which have no entry in
 * `drawings`.
 */
const renderDefaultTextField: Drawing = ({ field, bound, data }) => {
  const isPassword = field.renderAs === RenderAs.Password;
  // Both kind and name count. A Password field called "password" gets `NewPasswordField`; one
  // called "repeatPassword" falls through to `TextField`, yet is still masked, because
  // `secureTextEntry` depends on the kind alone.
  const Field = isPassword && field.name === 'password' ? NewPasswordField : plainFieldOf(field);
  return (
    <Field
      {...bound}
      placeholder={translateIfExists(t, field.placeholder)}
      description={translateIfExists(t, field.description)}
      disabled={field.disabled || field.disabledCondition?.(data)}
      secureTextEntry={isPassword}
      validateOnChange={isPassword}
    />
  );
};

/**
 * Partial on purpose of the fallback: a kind missing here, such as Password, is drawn as a line of
 * text. A new kind needs an entry unless that suits it.
 */
const drawings: Partial<Record<RenderAs, Drawing>> = {
  [RenderAs.GooglePlaces]: renderGooglePlaces,
  [RenderAs.PhoneNumber]: renderPhoneNumber,
  [RenderAs.UploadMedia]: renderUploadMedia,
  [RenderAs.Datepicker]: renderDatePicker,
  [RenderAs.Categories]: renderCategories,
  [RenderAs.Breeds]: renderBreeds,
  [RenderAs.Checkbox]: renderCheckbox,
  [RenderAs.Select]: renderSelect,
  [RenderAs.Text]: renderTextArea,
  [RenderAs.InfoText]: renderInfoText,
  [RenderAs.LabeledText]: renderLabeledText,
  [RenderAs.UploadBreederMedia]: renderUploadBreederMedia,
  [RenderAs.PreferredContactMethod]: renderPreferredContactMethod,
  [RenderAs.CheckboxWithHelperText]: renderCheckboxWithWarningText,
  [RenderAs.SecondaryPhoneNumberLink]: renderRevealOtherFieldsButton,
};

/** Draws a field by its kind; without one it is a line of text. */
export const MyAccountProfileFormFieldRenderer = (props: Props) => {
  const { field, form } = props;
  // Compared with `undefined` because GooglePlaces is 0 and a plain truth test would lose it. So 0
  // finds `renderGooglePlaces`, while 9 (Password) finds no entry and ends at the default.
  const draw = (field.renderAs !== undefined && drawings[field.renderAs]) || renderDefaultTextField;
  // `get` follows dotted names: "media.images" reads `errors.media.images`, where a plain index
  // would find nothing.
  const error: FieldError | undefined = get(form.formState.errors, field.name);
  // The methods are taken off the form and later called without it, so they must not rely on
  // `this`.
  const { register, unregister, watch, setValue, requires } = form;
  // The drawing is called as a function, not mounted as a component. A hook inside one would
  // belong to this renderer and break the order of hooks when the kind changes.
  return draw({
    ...props,
    bound: { name: field.name, register, unregister, watch, setValue, requires, error },
  });
};
