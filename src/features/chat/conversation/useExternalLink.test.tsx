import { act, renderHook } from '@testing-library/react-native';
import { Config } from '@/config/Config';
import { readableAddress } from './getPressedAddress';
import { useExternalLink } from './useExternalLink';

const file = (asset_url: string) => ({
  emitter: 'fileAttachment',
  additionalInfo: { attachment: { title: 'Pedigree.pdf', asset_url } },
});
const link = (url?: string, emitter = 'textLink') => ({ emitter, additionalInfo: { url } });

test.each([
  ['a link to one of the sites', link('https://brindlewick.example/a'), 'opens'],
  ['a link elsewhere', link('https://evil.test/a'), 'https://evil.test/a'],
  [
    'one that pretends',
    link('https://brindlewick.example@evil.test'),
    'https://brindlewick.example@evil.test',
  ],
  ['a card', link('evil.test/pay', 'card'), 'http://evil.test/pay'],
  ['a card without an address', link(undefined, 'card'), 'nothing'],
  ['a file that was attached here', file(`${Config.CLOUDFRONT_HOSTNAME}/storage/1`), 'opens'],
  ['a file kept elsewhere', file('https://evil.test/Pedigree.pdf'), 'https://evil.test/Pedigree.pdf'],
  ['what starts another app', link('intent://pay#Intent;scheme=bank;end'), 'nothing'],
  ['a picture', { emitter: 'gallery', additionalInfo: { url: 'https://evil.test' } }, 'opens'],
])('a press on %s', (_name, press, expected) => {
  const { result } = renderHook(useExternalLink);
  const defaultHandler = jest.fn();
  act(() => result.current.onPressMessage({ ...press, defaultHandler }));
  const isAsked = result.current.isExternalLinkModalVisible;
  expect(defaultHandler).toHaveBeenCalledTimes(expected === 'opens' ? 1 : 0);
  expect(isAsked ? result.current.address : 'nothing').toBe(expected === 'opens' ? 'nothing' : expected);
  if (!isAsked) return;
  act(() => result.current.handleStayOn());
  act(() => result.current.handleContinue());
  expect(defaultHandler).not.toHaveBeenCalled();
  act(() => result.current.onPressMessage({ ...press, defaultHandler }));
  act(() => result.current.handleContinue());
  expect(defaultHandler).toHaveBeenCalledTimes(1);
});

test.each([
  ['https://evil.test/pay', 'https://evil.test/pay'],
  ['https://brindlewick.example@evil.test/pay', 'https://evil.test/pay'],
  ['https://evil.test\\@brindlewick.example', 'https://evil.test\\@brindlewick.example'],
  ['https://evil.test/@ann', 'https://evil.test/@ann'],
  ['mailto:ann@evil.test', 'ann@evil.test'],
])('%s is read as %s', (address, expected) => {
  expect(readableAddress(address)).toBe(expected);
});
