/*
 * Runs the form of one wizard step, from its validation to the list of controls to draw. The
 * schema comes from the step's controls, and `onSubmit` is called with the answers once they pass
 * it.
 */
import { useEffect, useState } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import type { BuyerApplicationWizardControl } from './controls';
import { makeBuyerApplicationWizardQuestionnaireSchema } from './makeBuyerApplicationWizardQuestionnaireSchema';

export type StepAnswers = Record<string, string | boolean | undefined>;

type Options = {
  controls: readonly BuyerApplicationWizardControl[];
  onSubmit: (answers: StepAnswers) => void;
  defaultValues?: StepAnswers;
};

/** The form of one step. Follow-ups are asked, and their answers kept, only while their switch is on. */
export const useBuyerApplicationWizardStep = ({ controls, onSubmit, defaultValues }: Options) => {
  // Built on the first render and then kept, so later `controls` don't change the rules. A
  // different step needs a fresh mount.
  const [resolver] = useState(() =>
    validationResolverFactory<StepAnswers>(makeBuyerApplicationWizardQuestionnaireSchema(controls)),
  );
  const form = useForm<StepAnswers>({ resolver, mode: 'all', defaultValues, shouldFocusError: false });
  const { register } = form;
  // What was typed in a follow-up goes with it.
  const unregister: typeof form.unregister = (name) => form.unregister(name, { keepValue: false });
  // Follow-ups are left out here, as they don't belong to the form until they are shown.
  useEffect(() => {
    for (const { key, dependencies } of controls) if (!dependencies) register(key);
  }, [controls, register]);

  // The comparison is strict: with `haveOtherPets` undefined or false, `otherPetType` stays
  // hidden, and true shows it. Controls without dependencies pass, since `every` holds for an
  // empty list.
  return {
    form: { ...form, unregister },
    handleSubmit: form.handleSubmit((answers) => onSubmit(answers)),
    stepControls: controls.filter(({ dependencies = {} }) =>
      Object.entries(dependencies).every(([key, needed]) => form.watch(key) === needed),
    ),
  };
};
