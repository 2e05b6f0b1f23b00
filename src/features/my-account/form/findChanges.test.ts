import { findChanges } from './findChanges';

const day = (text: string) => ({ value: new Date(text) });
const place = { value: { postalCode: 'BA11', street: 'Mill Lane' } };
type Value = { value?: unknown };

test.each<[string, Value, Value, Value, Value]>([
  ['nothing was touched', { value: 'A' }, { value: 'A' }, { value: 'A' }, {}],
  ['changed elsewhere alone', { value: 'A' }, { value: 'A' }, { value: 'B' }, {}],
  ['changed here alone', { value: 'A' }, { value: 'B' }, { value: 'A' }, { value: 'B' }],
  ['changed on both devices', { value: 'A' }, { value: 'B' }, { value: 'C' }, { value: 'B' }],
  ['changed to the same on both', { value: 'A' }, { value: 'B' }, { value: 'B' }, {}],
  ['given for the first time', { value: undefined }, { value: 'A' }, { value: undefined }, { value: 'A' }],
  ['sent without an answer: it has arrived', {}, { value: 'B' }, { value: 'B' }, {}],
  ['sent without an answer: it was lost', {}, { value: 'B' }, { value: 'A' }, { value: 'B' }],
  ['sent without an answer, then changed back', {}, { value: 'A' }, { value: 'B' }, { value: 'A' }],
  ['an address of which the server tells a part', {}, place, { value: { postalCode: 'BA11' } }, {}],
  ['another address', {}, place, { value: { postalCode: 'TR1' } }, place],
  ['another date', {}, day('2030-03-31'), day('2031-01-01'), day('2030-03-31')],
  ['a date of the same moment', day('2030-03-31'), day('2030-03-31T00:00:00Z'), day('2031-01-01'), {}],
])('what is sent: %s', (_name, before, now, stored, expected) => {
  const other = 'in the form alone';
  expect(findChanges<object>({ before, now: { ...now, other }, stored })).toEqual(expected);
});
