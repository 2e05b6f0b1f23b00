/*
 * Sets up the form's state for adding and editing alike, with checks against the schema when a
 * field is left. Resolver and starting values are made once and kept, whatever later renders pass
 * in.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { makeAddPetParentSchema } from './AddPetParentSchema';
import type { PetParentFormValues } from './petParentValues';

/** The form of a mother or father. Three of its values have no text field. */
export const usePetParentForm = (initial: PetParentFormValues) => {
  const [resolver] = useState(() => validationResolverFactory<PetParentFormValues>(makeAddPetParentSchema()));
  const [defaultValues] = useState(initial);
  const form = useForm<PetParentFormValues>({ mode: 'onBlur', resolver, defaultValues });
  // An effect event, so that the effect can run once on mounting without naming the form as a
  // dependency.
  const register = useEffectEvent(() => {
    form.register('breedKey');
    form.register('categoryKey');
    form.register('photo');
  });
  useEffect(() => register(), []);
  return form;
};
