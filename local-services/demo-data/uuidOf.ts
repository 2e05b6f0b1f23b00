import { createHash } from 'node:crypto';

/** The id that belongs to a name: forms and the API accept nothing but UUIDs. */
export const uuidOf = (name: string) => {
  const hash = createHash('sha1').update(name).digest('hex');
  const parts = [
    hash.slice(0, 8),
    hash.slice(8, 12),
    `5${hash.slice(13, 16)}`,
    `a${hash.slice(17, 20)}`,
    hash.slice(20, 32),
  ];
  return parts.join('-');
};
