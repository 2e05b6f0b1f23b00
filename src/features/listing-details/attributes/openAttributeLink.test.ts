import { Linking } from 'react-native';
import { logger } from '@/services/logger/logger';
import { openAttributeLink } from './openAttributeLink';

const record = jest.spyOn(logger, 'recordError').mockImplementation();
const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);

test.each(['https://horses.example/a', 'HTTP://horses.example'])('a web page opens: %s', async (href) => {
  await openAttributeLink(href);
  expect(open).toHaveBeenLastCalledWith(href);
  expect(record).not.toHaveBeenCalled();
});

test.each(['tel:0900123', 'sms:1?body=x', 'javascript:alert(1)', ' https://a', 'horses.example'])(
  'anything else is recorded and left alone: %s',
  async (href) => {
    open.mockClear();
    await openAttributeLink(href);
    expect(open).not.toHaveBeenCalled();
    expect(record).toHaveBeenLastCalledWith(expect.any(Error), 'ListingAttributeLinkOpenError');
  },
);
