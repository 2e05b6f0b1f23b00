import { useState } from 'react';
import type { AnySchema } from 'yup';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import type { GetImageUrl } from '../../form/fields/useUploadField';
import type { MyAccountProfileFormField } from '../../form/MyAccountProfileFormField';
import { useRecordForm } from '../../form/useRecordForm';
import { useFormUnsavedChanges } from '../../useFormUnsavedChanges';
import { type LicenseValues, toLicenseValues } from './licenseValues';

type Options = {
  user: MinimalUserFragment;
  /** Where the record has it. */
  name: 'license' | 'kcLicense';
  fields: MyAccountProfileFormField[];
  makeSchema: () => AnySchema;
  send: (values: LicenseValues) => Promise<unknown>;
  successKey: string;
};

/** A licence that the operator checks. */
export const useLicenseForm = ({ user, name, fields, makeSchema, send, successKey }: Options) => {
  const notification = useNotification();
  const [resolver] = useState(() => validationResolverFactory<LicenseValues>(makeSchema()));
  const names = fields.map(({ name }) => name);
  const { form, isSaving, isChanged, save } = useRecordForm<LicenseValues>({
    user,
    toValues: (record) => toLicenseValues(record[name], names),
    resolver,
    notification,
  });

  const submit = async () => {
    await save(({ values }) => send(values));
    notification.successNotification(successKey);
  };
  useFormUnsavedChanges({
    isChanged: form.formState.isDirty,
    validate: () => form.trigger(),
    save: submit,
  });

  const getImageUrl: GetImageUrl = (key) =>
    (key === user[name]?.licensePhotoId && user[name]?.licensePhoto) || undefined;
  return {
    form,
    fields,
    getImageUrl,
    loading: isSaving,
    onSubmit: async () => {
      // An approved licence that is sent again has to be approved again.
      if ((await form.trigger()) && isChanged()) await submit().catch(() => {});
    },
  };
};
