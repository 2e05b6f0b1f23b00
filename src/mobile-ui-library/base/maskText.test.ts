import { maskChange, maskText } from './maskText';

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

test.each([
  ['a digit is taken out of the middle', '60-83-71', '6-83-71', '6-83-71', '68371'],
  ['and another one put there', '6-83-71', '65-83-71', '65-83-71', '658371'],
  ['one too many falls off the end', '60-83-71', '605-83-71', '60-58-37', '605837'],
  ['the end goes on as ever', '6-83-71', '6-83-712', '68-37-12', '683712'],
])('a sort code changes: %s', (_name, before, typed, formatted, extracted) => {
  expect(maskChange('[00]-[00]-[00]', before, typed)).toEqual({ formatted, extracted });
});
