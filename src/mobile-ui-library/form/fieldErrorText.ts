import { exists, t } from '@/translations/i18n';
import type { FieldError } from './FormContract';

type RuleMessage = { key: string; values?: Record<string, unknown> };

const isRuleMessage = (message: unknown): message is RuleMessage =>
  typeof message === 'object' && message !== null && typeof (message as RuleMessage).key === 'string';

/**
 * What a field says of its error: a rule's message, a key or a text that is already translated. Rules name their keys
 * without a namespace, and the checked field by its path: "Phone number should be a number".
 */
export const fieldErrorText = (error?: FieldError): string | undefined => {
  const message = error?.message;
  if (typeof message === 'string') return message && t(message, { ns: 'validation' });
  if (!isRuleMessage(message)) return undefined;
  const { key, values } = message;
  const name = `validation:path.${values?.path}`;
  return t(key, { ...values, ...(exists(name) && { path: t(name) }), ns: 'validation' });
};
