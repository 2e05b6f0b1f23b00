import { PreferredContactMethod } from '@/shared-common/schema.generated';

const { Text, Call, TextAndCall } = PreferredContactMethod;

export type ContactChoice = { Text: boolean; Call: boolean };

export const transformValueToInnerForm = (value: unknown): ContactChoice => ({
  Text: value === Text || value === TextAndCall,
  Call: value === Call || value === TextAndCall,
});

export const transformInnerFormToValue = (choice: ContactChoice): PreferredContactMethod | undefined => {
  if (choice.Text && choice.Call) return TextAndCall;
  if (choice.Text) return Text;
  return choice.Call ? Call : undefined;
};
