/*
 * Builds the validation schema for one step from the controls it shows. `rules` holds one rule for
 * each question, and the function picks those whose keys occur among the controls. Follow-up rules
 * read the value of their switch from the same object.
 */
import type { AnySchema } from 'yup';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { BuyerApplicationError } from './BuyerApplicationError';
import type { BuyerApplicationWizardControl, BuyerApplicationWizardQuestion } from './controls';

const { boolean, object, string } = schemaBuilder;

/**
 * Shared by the radio questions, where one option has to be picked.
 */
const chosen = string().required('field.selectOneOption');

/** A follow-up has to be answered while its switch is on. */
const neededWith = (key: BuyerApplicationWizardQuestion, message?: string) =>
  string()
    .trim()
    .when(key, ([isOn], schema) => (isOn === true ? schema.required(message) : schema));

/**
 * The `Record` type makes the compiler ask for a rule when a question is added. Since follow-ups
 * are trimmed first, `'   '` counts as empty while the switch is on.
 */
const rules: Record<BuyerApplicationWizardQuestion, AnySchema> = {
  hadDogsBefore: chosen,
  haveOtherPets: boolean(),
  otherPetType: neededWith('haveOtherPets', 'field.pleaseSpecify'),
  howLongPetWillBeAlone: chosen,
  livingEnvironment: chosen,
  hadCatsBefore: chosen,
  catEnvironment: chosen,
  haveChildren: boolean(),
  youngestChildrenAge: neededWith('haveChildren'),
};

export const makeBuyerApplicationWizardQuestionnaireSchema = (
  controls: readonly BuyerApplicationWizardControl[],
) =>
  object(
    Object.fromEntries(
      controls.map(({ key }) => {
        // The type promises a rule, so this check matters for keys that got past the compiler.
        const rule = rules[key];
        if (!rule) {
          throw new BuyerApplicationError(
            `Questionnaire schema does not contain validation rules for ${key}`,
          );
        }
        return [key, rule];
      }),
    ),
  );
