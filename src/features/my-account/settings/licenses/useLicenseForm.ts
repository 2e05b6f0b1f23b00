import { useState } from 'react';
import type { AnySchema } from 'yup';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import type { GetImageUrl } from '../../form/fields/useUploadField';
import type { MyAccountProfileFormField } from '../../form/MyAccountProfileFormField';
import { isLicenseChanged, type LicenseValues, type StoredLicense, toLicenseValues } from './licenseValues';

type Options = {
  fields: MyAccountProfileFormField[];
  stored: StoredLicense;
  makeSchema: () => AnySchema;
  /** Rejects when it fails; the user has been told. */
  save: (values: LicenseValues) => Promise<unknown>;
};

/** A licence that the operator checks. */
export const useLicenseForm = ({ fields, stored, makeSchema, save }: Options) => {
  const names = fields.map(({ name }) => name);
  const [resolver] = useState(() => validationResolverFactory<LicenseValues>(makeSchema()));
  const [defaultValues] = useState(() => toLicenseValues(stored, names));
  const form = useForm<LicenseValues>({ resolver, mode: 'onBlur', defaultValues });

  const getImageUrl: GetImageUrl = (key) =>
    (key === stored?.licensePhotoId && stored.licensePhoto) || undefined;
  const onSubmit = form.handleSubmit(async (values) => {
    if (!isLicenseChanged(values, stored, names)) return;
    await save(values).catch(() => {
      // The fields keep what was typed.
    });
  });
  return { form, getImageUrl, onSubmit: () => onSubmit() };
};
