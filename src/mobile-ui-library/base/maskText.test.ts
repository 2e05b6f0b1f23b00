import { maskText } from './maskText';

test.each([
  ['a sort code', '[00]-[00]-[00]', '123456', '12-34-56', '123456'],
  ['more than fits', '[00]-[00]-[00]', '12-34-567', '12-34-56', '123456'],
  ['the hyphen can be deleted', '[00]-[00]-[00]', '12-', '12', '12'],
  ['a phone number', '([000]) [000]-[0000]', '5551', '(555) 1', '5551'],
  ['letters are no digits', '[00]-[09]', 'a1b2c', '12', '12'],
  ['nothing', '([000])', '(', '', ''],
])('mask: %s', (_name, mask, typed, formatted, extracted) => {
  expect(maskText(mask, typed)).toEqual({ formatted, extracted });
});
