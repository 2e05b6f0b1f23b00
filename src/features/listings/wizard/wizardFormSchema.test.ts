/*
 * Runs single-field values through the form's rules and compares the failure message, or its
 * absence. The keyword cases stand on both sides of the limits, with 100 letters passing and 101
 * failing.
 */
import { wizardFormSchema } from './wizardFormSchema';

test.each<[string, object, string | undefined]>([
  ['nothing typed', { keyword: '' }, undefined],
  ['two letters', { keyword: 'ab' }, 'field.minLength'],
  ['a hundred letters', { keyword: 'a'.repeat(100) }, undefined],
  ['one more', { keyword: 'a'.repeat(101) }, 'field.maxLength'],
  ['a place that was only typed', { location: 'Deal' }, 'field.onlyLocation'],
  ['a place from the list', { location: { value: 'Deal', urlTree: '/uk/kent/deal/' } }, undefined],
  ['a place taken away', { location: { value: '' } }, undefined],
  ['no place', { location: null }, undefined],
])('%s', async (_case, values, message) => {
  // Both outcomes become a plain result, so valid and invalid cases share one check below.
  const failure = await wizardFormSchema.validate(values).then(
    () => undefined,
    (error: { message: unknown }) => error.message,
  );
  // The message may be an object with parameters, so its key is looked for in the JSON text.
  if (message) expect(JSON.stringify(failure)).toContain(message);
  else expect(failure).toBeUndefined();
});
