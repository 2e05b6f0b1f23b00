export const slugify = (text: string) =>
  text
    .normalize('NFD')
    .toLowerCase()
    .replace(/\p{M}/gu, '')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** Identifies a place by its country, regions and town. */
export const urlTreeOf = (names: string[]) => `/${names.map(slugify).join('/')}/`;
