import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { exists, setupTranslations, t } from './i18n';
import { RichText } from './RichText';
import { serverErrorKey } from './serverErrorKey';
import { splitTags } from './splitTags';

setupTranslations('en');

const Marked = ({ children }: { children?: ReactNode }) => <Text>[{children}]</Text>;

test.each([
  ['a further colon reads as a point', 'onBoarding:find:title', undefined, t('onBoarding:find.title')],
  ['one', 'common:units.miles', { count: 1 }, 'mile'],
  ['none is many', 'common:units.miles', { count: 0 }, 'miles'],
  ['a missing key shows its path', 'chat:noSuchText', undefined, 'noSuchText'],
  [
    'a missing value stays visible',
    'validation:field.maxLength',
    undefined,
    'Should be at most {{max}} characters',
  ],
  ['a namespace for keys without one', 'field.required', { ns: 'validation' }, 'This field is required.'],
  [
    'a name that ends in a full stop ends the sentence too',
    'videoCall:stream.oneCallAtTimeMessage',
    { name: 'Lucy D.' },
    'Incoming call from Lucy D. Only one call can be active at a time.',
  ],
  ['no key at all', 'Network error: timeout', undefined, 'Network error: timeout'],
])('text: %s', (_name, key, values, expected) => {
  expect(t(key, values)).toBe(expected);
});

test('a group of texts is no text', () => {
  expect(exists('onBoarding:find')).toBe(false);
  expect(exists('onBoarding:find.title')).toBe(true);
});

test.each([
  ['a server key', 'server:user.isBlocked', 'server:user.isBlocked'],
  ['a rule key of the server', 'server:field.required', 'validation:field.required'],
  ['a payment key with a text of its own', 'payByPin:invalidPin', 'payByPin:invalidPin'],
  [
    'a payment key that only the server texts know',
    'petPayment:RefundNotFound',
    'server:petPayment.RefundNotFound',
  ],
  ['a key that nobody knows', 'server:moon.isFull', 'common:unknownError'],
  ['a group', 'server:user', 'common:unknownError'],
])('server error: %s', (_name, key, expected) => {
  expect(serverErrorKey(key)).toBe(expected);
});

test.each([
  [
    'tags are drawn, markup inside a value shows as typed',
    <RichText
      key="0"
      i18nKey="signup:chosenAccountTypeInfo"
      values={{ accountType: '<b>Ann</b>' }}
      components={{ b: Marked }}
    />,
    'Account type: [<b>Ann</b>]',
  ],
  [
    'a tag that nobody draws shows its inner text',
    <RichText
      key="1"
      i18nKey="signup:chosenAccountTypeInfo"
      values={{ accountType: 'Breeder' }}
      components={{}}
    />,
    'Account type: Breeder',
  ],
  [
    'a name that ends in a full stop ends the sentence too',
    <RichText
      key="3"
      i18nKey="negotiation:sellerCanceled.message.seller.messageText"
      values={{ buyerName: 'Lucy D.' }}
      components={{}}
    />,
    'You cancelled this purchase. You need to return the deposit to Lucy D.',
  ],
  [
    'in a text from outside only the expected tag counts',
    <RichText key="2" text="<mark>Lon</mark>don <b>{{name}}</b>" components={{ mark: Marked }} />,
    '[Lon]don <b>{{name}}</b>',
  ],
])('rich text: %s', (_name, text, expected) => {
  render(<Text testID="text">{text}</Text>);
  expect(screen.getByTestId('text')).toHaveTextContent(expected);
});

test('line breaks and single tags stand where they are written', () => {
  expect(splitTags('<logo/> <b>Paid!</b>\n\nNext<br>line')).toEqual([
    { tag: 'logo', text: '' },
    { text: ' ' },
    { tag: 'b', text: 'Paid!' },
    { text: '\n\nNext' },
    { tag: 'br', text: '' },
    { text: 'line' },
  ]);
});
