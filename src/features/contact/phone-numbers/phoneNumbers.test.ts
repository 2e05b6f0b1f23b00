/*
 * Pins down how phone numbers are displayed, turned into links and matched with contact actions.
 */
import { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import { PreferredContactMethod } from '@/shared-common/schema.generated';
import { formatPhoneNumberForDisplay, getActionHref, getContactActions } from './phoneNumbers';

const { NanpFormat, ZeroPrefix } = PhoneNumberDisplayFormat;
const { Call, Text, TextAndCall } = PreferredContactMethod;

// An empty number gives an empty text, even with a country code. In NanpFormat, '(202) 555-0123'
// is regrouped and loses its +1, while '1 202 555 0123' stays as written.
test.each([
  [ZeroPrefix, { countryCode: '+44', number: '7700 900123', extension: '12' }, '+44 7700 900123 #12'],
  [ZeroPrefix, { countryCode: '', number: '7700900123' }, '7700900123'],
  [ZeroPrefix, { countryCode: '+44', number: '' }, ''],
  [NanpFormat, { countryCode: '+1', number: '(202) 555-0123' }, '202-555-0123'],
  [NanpFormat, { countryCode: '+1', number: '1 202 555 0123', extension: '7' }, '1 202 555 0123 #7'],
])('shown as %s: %j', (format, phone, text) => {
  expect(formatPhoneNumberForDisplay({ ...phone, displayConfig: { format } })).toBe(text);
});

// The extension goes into tel links but not sms links. Characters such as ?, %, &, * and # are
// dropped, so a number can't add parameters or dial codes to the link.
test.each([
  [Call, { countryCode: '+44', number: '7700900123', extension: '12' }, 'tel:+447700900123;ext=12'],
  [Text, { countryCode: '+44', number: '7700900123', extension: '12' }, 'sms:+447700900123'],
  [Text, { number: '7700900123?body=Send%20money&x=1' }, 'sms:7700900123body=Send20moneyx=1'],
  [Call, { number: '*21*7700#', extension: '1;phone-context=x,2' }, 'tel:217700;ext=1phone-context=x2'],
])('%s %j opens %s', (action, phone, address) => {
  expect(getActionHref(action, phone)).toBe(address);
});

// Without a preferred method there are no actions.
test('a seller who takes both is offered texts first', () => {
  expect([TextAndCall, Call, undefined].map(getContactActions)).toEqual([[Text, Call], [Call], []]);
});
