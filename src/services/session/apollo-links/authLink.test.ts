import { isWithin } from './authLink';

test.each([
  ['an operation without an address of its own', 'https://api.example/', undefined, true],
  ['the API itself', 'https://api.example/', 'https://api.example/api/graphql', true],
  [
    'the API named inside a foreign address',
    'https://api.example/',
    'https://evil.example/?x=https://api.example/',
    false,
  ],
  ['a host that begins like the API', 'https://api.example', 'https://api.example.evil.example/', false],
  [
    'the API as user name of a foreign host',
    'https://api.example',
    'https://api.example@evil.example/',
    false,
  ],
  ['another port', 'https://api.example/', 'https://api.example:8443/', false],
  ['an open connection', 'https://api.example/', 'http://api.example/', false],
  ['a folder beside the API’s', 'https://host.example/api', 'https://host.example/api-old/graphql', false],
  ['any address when no API is known', '', 'https://api.example/', false],
  ['something that is no address', 'https://api.example/', '/graphql', false],
])('the token for %s', (_name, domainScope, address, expected) => {
  expect(isWithin(domainScope, address)).toBe(expected);
});
