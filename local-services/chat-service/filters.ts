import type { World } from '../world/World';
import { countUnread, visibleTo } from './conversations';
import type { Conversation } from './records';
import { channelSeenBy, userView } from './views';

export type Filter = Record<string, unknown>;

/** Whether a word of the text begins so. */
export const hasWord = (text: string, beginning: unknown) => {
  const wanted = String(beginning).trim().toLowerCase();
  return ` ${text.toLowerCase()}`.includes(` ${wanted}`);
};

const valuesOf = (field: string, world: World, conversation: Conversation, userId: string): unknown[] => {
  if (field === 'members') return [...conversation.members.keys()];
  if (field === 'member.user.name')
    return [...conversation.members.keys()].map((id) => userView(world, id).name ?? '');
  if (field === 'hidden') return [conversation.members.get(userId)?.isHidden ?? false];
  if (field === 'has_unread') return [countUnread(conversation, userId) > 0];
  if (field === 'last_message_at') return [visibleTo(conversation, userId).at(-1)?.createdAt];
  return [Reflect.get(channelSeenBy(conversation, userId), field)];
};

const checks: Record<string, (values: unknown[], wanted: unknown) => boolean> = {
  $eq: (values, wanted) => values.includes(wanted),
  $in: (values, wanted) => Array.isArray(wanted) && values.some((value) => wanted.includes(value)),
  $exists: (values, wanted) => values.some((value) => value !== undefined) === wanted,
  $autocomplete: (values, wanted) => values.some((value) => hasWord(String(value ?? ''), wanted)),
};

/** Whether a conversation is one of those asked for. An unknown condition is a mistake of the app's. */
export const fits = (filter: Filter, world: World, conversation: Conversation, userId: string): boolean =>
  Object.entries(filter).every(([field, condition]) => {
    if (field === '$or' || field === '$and') {
      const parts = (condition as Filter[]).map((part) => fits(part, world, conversation, userId));
      return field === '$or' ? parts.some(Boolean) : parts.every(Boolean);
    }
    const values = valuesOf(field, world, conversation, userId);
    const wanted = typeof condition === 'object' && condition ? condition : { $eq: condition };
    return Object.entries(wanted).every(([name, value]) => {
      const check = checks[name];
      if (!check) throw new Error(`The local chat doesn't know the condition ${name}`);
      return check(values, value);
    });
  });
