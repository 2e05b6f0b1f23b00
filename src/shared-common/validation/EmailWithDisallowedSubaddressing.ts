import { schemaBuilder } from './schemaBuilder';

/** Domains of our own companies, in lower case: their addresses may hold a "+". */
const companyDomains: readonly string[] = [];

const isSubaddressingAllowed = (email: string | null | undefined): boolean => {
  const [localPart, domain] = (email ?? '').split('@');
  return !localPart?.includes('+') || companyDomains.includes(domain?.toLowerCase() ?? '');
};

export const EmailWithDisallowedSubaddressing = schemaBuilder
  .string()
  .isCustomEmail()
  .test('emailSubaddressingDisallowed', 'field.emailSubaddressingDisallowed', isSubaddressingAllowed);
