/*
 * Feeds handmade tokens to `getUserFromToken` and checks both the user it yields and how many
 * errors it records.
 */
import { logger } from '../logger/logger';
import { getUserFromToken } from './userFromToken';

const tokenOf = (payload: string) => {
  // `btoa` takes only characters up to code 255, so the text first becomes UTF-8, with one
  // character for each byte.
  const bytes = String.fromCharCode(...new TextEncoder().encode(payload));
  return `head.${btoa(bytes).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '')}.sign`;
};

// The last column counts recorded errors: a readable token without an `id` gives no user and no
// record, an unreadable one gives no user and one record.
test.each([
  [
    'letters beyond ASCII',
    tokenOf('{"id":"1","name":"Zoë Šťastná ?>"}'),
    { id: '1', name: 'Zoë Šťastná ?>' },
    0,
  ],
  ['an id without a value', tokenOf('{"id":null}'), { id: null }, 0],
  ['nobody', tokenOf('{"email":"a@b.example"}'), undefined, 0],
  ['nothing', tokenOf('null'), undefined, 0],
  ['no payload', 'abc', undefined, 1],
  ['broken JSON', tokenOf('{"id"'), undefined, 1],
  ['no token', '', undefined, 0],
])('a token with %s', (_name, token, user, recorded) => {
  const record = jest.spyOn(logger, 'recordError').mockImplementation(() => {});
  expect(getUserFromToken(token)).toEqual(user);
  expect(record).toHaveBeenCalledTimes(recorded);
  record.mockRestore();
});
