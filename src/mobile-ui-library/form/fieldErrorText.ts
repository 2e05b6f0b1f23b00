import { exists, t } from '@/translations/i18n';
import type { FieldError } from './FormContract';

type RuleMessage = { key: string; values?: Record<string, unknown> };

export const isRuleMessage = (message: unknown): message is RuleMessage =>
  typeof message === 'object' && message !== null && typeof (message as RuleMessage).key === 'string';

const valuesOf = ({ values }: RuleMessage) => (typeof values === 'object' ? values : undefined);

/** The text of a rule's message. Rules name their keys without a namespace, or with one of their own. */
const ruleText = (message: RuleMessage) => t(message.key, { ...valuesOf(message), ns: 'validation' });

/** Text fields also call the checked field by its name: "Phone number should be a number". */
export const textFieldError = (error?: FieldError): string | undefined => {
  const message = error?.message;
  if (typeof message === 'string') return message && t(message, { ns: 'validation' });
  if (!isRuleMessage(message)) return undefined;
  const values = valuesOf(message);
  const name = `validation:path.${values?.path}`;
  return ruleText({ ...message, values: exists(name) ? { ...values, path: t(name) } : values });
};

export const selectFieldError = (error?: FieldError): string | undefined =>
  isRuleMessage(error?.message) ? ruleText(error.message) : undefined;

/** For fields whose text messages are translated already. */
export const translatedFieldError = (error?: FieldError): string | undefined =>
  typeof error?.message === 'string' ? error.message : selectFieldError(error);

/** Codes are checked by rules of "validation" alone. */
export const codeFieldError = (error?: FieldError): string | undefined => {
  const message = error?.message;
  if (isRuleMessage(message)) return t(`validation:${message.key}`, valuesOf(message));
  return typeof message === 'object' ? JSON.stringify(message) : (message as string | undefined);
};
