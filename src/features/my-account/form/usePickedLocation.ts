import { useEffect, useEffectEvent } from 'react';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import {
  type MyAccountProfileFormField,
  type ProfileFormHandle,
  MyAccountProfileFormFieldRenderAs as RenderAs,
} from './MyAccountProfileFormField';

type Options = {
  fields: Pick<MyAccountProfileFormField, 'renderAs'>[];
  form: Pick<ProfileFormHandle, 'setValue' | 'formState'>;
};

/** Takes the place that the picker has handed to the screen, if the form has a field for one. */
export const usePickedLocation = ({ fields, form }: Options) => {
  const { location } = useUnwrapParams<{ location: object }>();
  const take = useEffectEvent(() => {
    if (fields.some(({ renderAs }) => renderAs === RenderAs.GooglePlaces))
      form.setValue('location', location, {
        shouldDirty: true,
        shouldValidate: 'location' in form.formState.errors,
      });
  });
  useEffect(() => {
    if (location) take();
  }, [location]);
};
