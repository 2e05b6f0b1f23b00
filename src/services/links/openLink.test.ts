import { Linking } from 'react-native';
import { logger } from '@/services/logger/logger';
import { openLink } from './openLink';

const open = jest.spyOn(Linking, 'openURL');
const canOpen = jest.spyOn(Linking, 'canOpenURL');
const record = jest.spyOn(logger, 'recordError').mockImplementation();

const refuse = async (url: string) => {
  throw new Error(`Could not open URL '${url}': No activity`);
};

test.each([
  ['opens', true, async () => true, {}, []],
  [
    'is not known to the system',
    false,
    async () => true,
    {},
    [['URL cannot be opened: "https://site/redirect/t-1"', 'OpenLinkError']],
  ],
  [
    'is refused, and the refusal quotes it',
    true,
    refuse,
    { errorName: 'StoreError' },
    [["Could not open URL 'https://site/redirect/t-1': No activity", 'StoreError']],
  ],
  [
    'is refused and has a secret path',
    true,
    refuse,
    { hidePath: true },
    [["Could not open URL 'https://site': No activity", 'OpenLinkError']],
  ],
])('a link that %s', async (_name, isKnown, answer, options, recorded) => {
  record.mockClear();
  canOpen.mockResolvedValue(isKnown);
  open.mockImplementation(answer);
  expect(await openLink('https://site/redirect/t-1?token=t-2', options)).toBe(recorded.length === 0);
  expect(record.mock.calls.map(([error, name]) => [(error as Error).message, name])).toEqual(recorded);
});

test('a person’s number is not written down where a tablet can’t call it', async () => {
  record.mockClear();
  canOpen.mockResolvedValue(false);
  await openLink('tel:+447700900123;ext=4');
  expect(record).toHaveBeenCalledWith(new Error('URL cannot be opened: "tel:"'), 'OpenLinkError');
});
