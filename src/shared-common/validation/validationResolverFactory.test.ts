import { createFormControl, type FieldValues } from 'react-hook-form';
import { schemaBuilder } from './schemaBuilder';
import { isFieldRequired, validationResolverFactory } from './validationResolverFactory';

const { array, number, object, string } = schemaBuilder;
const schema = object({
  name: string().trim().max(5).required(),
  location: object({
    postcode: string().required(),
    coordinates: object({ latitude: number().isValidLatitude() }),
  }).default(undefined),
  pets: array(object({ price: number().min(10) })).max(1),
  country: string().country(),
}).exact();

test.each([
  ['name', {}, true],
  ['location.postcode', {}, true],
  ['country', {}, false],
  ['colour', {}, false],
  ['charityId', { type: 'rescue' }, true],
  ['charityId', { type: 'buyer' }, false],
])('whether %s has to be there beside %j: %s', (name, values, expected) => {
  const neededByRescues = string().when('type', ([type], rule) =>
    type === 'rescue' ? rule.required() : rule,
  );
  const rules = schema.shape({ type: string(), charityId: neededByRescues });
  expect(isFieldRequired(validationResolverFactory(rules), name, values)).toBe(expected);
});

const makeForm = (values: FieldValues, fields: string[] = Object.keys(values), context?: object) => {
  const form = createFormControl({
    defaultValues: values,
    context,
    resolver: validationResolverFactory<FieldValues>(schema),
  });
  for (const field of fields) form.register(field);
  return form;
};
const submit = async (form: ReturnType<typeof makeForm>) => {
  let sent: FieldValues | undefined;
  let errors: FieldValues = {};
  await form.handleSubmit(
    (values) => {
      sent = values;
    },
    (failed) => {
      errors = failed;
    },
  )();
  return { sent, errors };
};

test('the submit handler gets trimmed and converted values, defaults filled in', async () => {
  const { sent } = await submit(makeForm({ name: ' Ann ', pets: [{ price: '12' }] }));
  expect(sent).toEqual({ name: 'Ann', pets: [{ price: 12 }] });
});

test('errors stand where the values stand, with the first failure of each', async () => {
  const location = { postcode: 'AB1', coordinates: { latitude: 91 } };
  const values = { name: 'Annabel', location, pets: [{ price: 10 }, { price: 3 }] };
  const { sent, errors } = await submit(makeForm(values, ['name', 'location.coordinates.latitude']));
  expect(sent).toBeUndefined();
  expect(errors.name).toEqual({
    type: 'max',
    message: { key: 'field.maxLength', values: expect.objectContaining({ max: 5, path: 'name' }) },
  });
  expect(errors.location.type).toBeUndefined();
  expect(errors.location.coordinates.latitude.message.key).toBe('field.maxValue');
  expect(Array.isArray(errors.pets)).toBe(true);
  expect(errors.pets[1].price.message.key).toBe('field.minValue');
  expect(errors.pets.message.key).toBe('field.maxArrayLength');
});

test('a field that holds a whole location keeps its error when it alone is checked, and loses it when put right', async () => {
  const form = makeForm({ name: 'Ann', location: { postcode: 'AB1' } });
  const errorKey = () => form.getFieldState('location').error?.message;
  await form.trigger('location');
  expect(errorKey()).toMatchObject({ key: 'field.locationRequired' });
  form.setValue('location', { postcode: 'AB1', coordinates: { latitude: 1 } });
  await form.trigger('location');
  expect(errorKey()).toBeUndefined();
});

test('a key that the schema does not know stops the submit', async () => {
  const { sent, errors } = await submit(makeForm({ name: 'Ann', extra: 1 }));
  expect(sent).toBeUndefined();
  expect(errors.root.type).toBe('exact');
});

test("the form's context reaches the rules", async () => {
  const values = { name: 'Ann', country: 'GB' };
  expect((await submit(makeForm(values))).errors.country.message.key).toBe('field.invalidCountrySelected');
  expect((await submit(makeForm(values, undefined, { availableCountries: ['GB'] }))).sent).toEqual(values);
});

test('a broken rule is no validation failure', async () => {
  const broken = string().test('broken', () => {
    throw new Error('broken rule');
  });
  const form = createFormControl({ resolver: validationResolverFactory<FieldValues>(object({ broken })) });
  await expect(form.handleSubmit(() => undefined)()).rejects.toThrow('broken rule');
});
