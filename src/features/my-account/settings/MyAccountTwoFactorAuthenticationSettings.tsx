import {
  use2faField,
  useMyAccountProfileTwoFactorAuthentication,
} from '@/features/phone-verification/useMyAccountProfileTwoFactorAuthentication';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { t } from '@/translations/i18n';
import { MyAccountProfileForm } from '../form/MyAccountProfileForm';
import {
  type MyAccountProfileFormField,
  MyAccountProfileFormFieldRenderAs as RenderAs,
} from '../form/MyAccountProfileFormField';
import { useFormUnsavedChanges } from '../useFormUnsavedChanges';
import { MyAccountProfileBox } from './MyAccountProfileBox';

const describePhone = ({ contactDetails }: MinimalUserFragment) => {
  const { countryCode, number } = contactDetails?.phoneNumber ?? {};
  return number ? `${countryCode} ${number}` : undefined;
};

const getFields = (phone?: string): MyAccountProfileFormField[] => [
  {
    name: 'phoneNumber2FA',
    renderAs: RenderAs.LabeledText,
    label: 'myAccount:profile.phoneNumber2FADescription',
    description: phone,
    hidden: !phone,
  },
  { ...use2faField, renderAs: RenderAs.Checkbox, hidden: !phone },
  {
    name: 'phoneNumberRequired',
    renderAs: RenderAs.InfoText,
    info: { tip: 'myAccount:profile.phoneNumberRequired' },
    hidden: Boolean(phone),
  },
  {
    name: 'twoFactorAuthInstructions',
    renderAs: RenderAs.InfoText,
    info: { tip: 'myAccount:profile.twoFactorAuthInstructions' },
  },
];

export const MyAccountTwoFactorAuthenticationSettings = ({ user }: { user: MinimalUserFragment }) => {
  const { form, loading, onSubmit, handleSubmit } = useMyAccountProfileTwoFactorAuthentication();
  useFormUnsavedChanges({
    isChanged: form.formState.isDirty,
    validate: async () => true,
    save: onSubmit,
  });
  return (
    <MyAccountProfileBox headerText={t('myAccount:profile.twoFactorAuthentication')}>
      <MyAccountProfileForm
        form={form}
        fields={getFields(describePhone(user))}
        loading={loading}
        onSubmit={handleSubmit}
      />
    </MyAccountProfileBox>
  );
};
