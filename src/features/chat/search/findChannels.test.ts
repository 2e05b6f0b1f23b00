import { findChannels } from './findChannels';

/** Answers each request with the conversations of those ids. */
const search = async (named: string[], written: (string | undefined)[]) => {
  const asked: unknown[] = [];
  const client = {
    userID: 'me',
    queryChannels: async (filter: { cid?: { $in: string[] } }) => {
      asked.push(filter.cid?.$in ?? 'names');
      return (filter.cid?.$in ?? named).map((cid) => ({ cid }));
    },
    search: async () => ({ results: written.map((cid) => ({ message: { channel: cid && { cid } } })) }),
  };
  // Only what is asked of a client and its channels here.
  const found = await findChannels(client as unknown as Parameters<typeof findChannels>[0], 'dog');
  return { asked, found: found.map(({ cid }) => cid) };
};

test.each([
  ['all by name', ['a', 'b'], ['b', undefined], { asked: ['names'], found: ['a', 'b'] }],
  [
    'some by a message only',
    ['a'],
    ['c', 'a', 'c', 'b'],
    { asked: ['names', ['c', 'b']], found: ['a', 'c', 'b'] },
  ],
  ['none', [], [], { asked: ['names'], found: [] }],
])('conversations found: %s', async (_name, named, written, expected) => {
  expect(await search(named, written)).toEqual(expected);
});
