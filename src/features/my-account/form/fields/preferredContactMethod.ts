/*
 * Converts a contact preference between its single stored value and a pair of booleans, and
 * requires that one of the two is true.
 */
import { PreferredContactMethod } from '@/shared-common/schema.generated';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { messageWithValue } from '@/shared-common/validation/validationMessage';

const { Text, Call, TextAndCall } = PreferredContactMethod;

export type ContactChoice = { Text: boolean; Call: boolean };

const method = schemaBuilder.boolean().test({
  name: 'at-least-one-required',
  message: messageWithValue('validation:field.atLeastOneMustBeSelected'),
  // Looks at both siblings, so with neither ticked both boxes fail, whichever was changed.
  test: (_isTicked, { parent }) => parent.Text || parent.Call,
});

export const PreferredContactMethodSchema = schemaBuilder.object({ Text: method, Call: method });

export const transformValueToInnerForm = (value: unknown, defaultValue?: unknown): ContactChoice => {
  // The default steps in for any falsy value. A value that matches no method leaves both false.
  const chosen = value || defaultValue;
  return {
    Text: chosen === Text || chosen === TextAndCall,
    Call: chosen === Call || chosen === TextAndCall,
  };
};

export const transformInnerFormToValue = (choice: ContactChoice): PreferredContactMethod | undefined => {
  // Both must be tested first, or a pair of ticks would end as Text alone.
  if (choice.Text && choice.Call) return TextAndCall;
  if (choice.Text) return Text;
  return choice.Call ? Call : undefined;
};
