import { Linking } from 'react-native';
import { openAddress } from './openAddress';

test.each([
  ['https://brindlewick.example/', true],
  ['HTTP://brindlewick.example/', true],
  ['tel:+441234567890', true],
  ['sms:+441234567890', true],
  ['mailto:ann@demo.example', true],
  ['market://details?id=example.brindlewick', true],
  ['intent://pay#Intent;scheme=bank;end', false],
  ['javascript:alert(1)', false],
  ['file:///data/secrets', false],
  ['brindlewick://open/chat', false],
])('%s may be opened: %s', async (address, expected) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  expect(await openAddress(address)).toBe(expected);
  expect(open).toHaveBeenCalledTimes(expected ? 1 : 0);
});
