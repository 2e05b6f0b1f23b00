import { mergeLists } from './mergeLists';

/** Letters are items; a capital one isn't stored yet. */
test.each([
  ['untouched here, one came and one went elsewhere', 'abc', 'abc', 'bcd', 'bcd'],
  ['untouched here, put in order elsewhere', 'abc', 'abc', 'cab', 'cab'],
  ['picked here before the list had arrived', '', 'N', 'ab', 'abN'],
  ['picked here, one came elsewhere', 'ab', 'abN', 'abc', 'abcN'],
  ['a new first one here, one came elsewhere', 'ab', 'Nab', 'abc', 'Nabc'],
  ['removed here, one came elsewhere', 'ab', 'b', 'abc', 'bc'],
  ['put in order here, one went elsewhere', 'abc', 'cab', 'bc', 'cb'],
  ['all removed here', 'ab', '', 'ab', ''],
  ['sent from here without an answer, then removed', 'ab', 'ab', 'abx', 'ab'],
  ['sent from here and never stored', 'ab', 'abx', 'ab', 'abx'],
  ['sent from here without an answer, one came elsewhere', 'ab', 'abx', 'abxc', 'abxc'],
])('%s', (_name, before, now, stored, expected) => {
  const versions = { before: [...before], now: [...now], stored: [...stored] };
  expect(mergeLists(versions, String, new Set('x')).join('')).toBe(expected);
});
