import type { ChannelFilters, ChatChannel, ChatClient } from '@/platform/chatClient';

const sort = { last_message_at: -1 } as const;
const options = { limit: 25 };

/** The conversations that answer to the query by a name, then those in which somebody wrote it. */
export const findChannels = async (
  client: Pick<ChatClient, 'userID' | 'queryChannels' | 'search'>,
  query: string,
): Promise<ChatChannel[]> => {
  const own = { type: 'messaging', members: { $in: [client.userID ?? ''] } };
  const byName: ChannelFilters = {
    ...own,
    $or: [{ name: { $autocomplete: query } }, { 'member.user.name': { $autocomplete: query } }],
  };
  const [named, { results }] = await Promise.all([
    client.queryChannels(byName, sort, options),
    client.search(own, query, options),
  ]);
  const known = new Set(named.map(({ cid }) => cid));
  const missing = new Set(
    results.flatMap(({ message }) => {
      const cid = message.channel?.cid;
      return cid && !known.has(cid) ? [cid] : [];
    }),
  );
  if (!missing.size) return named;
  const written = await client.queryChannels({ ...own, cid: { $in: [...missing] } }, sort, options);
  return [...named, ...written];
};
