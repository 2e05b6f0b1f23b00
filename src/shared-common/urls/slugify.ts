// Letters that do not come apart into a plain one and its accent, and what separates words.
const plain: Readonly<Record<string, string>> = {
  æ: 'a',
  ł: 'l',
  œ: 'o',
  ø: 'o',
  ß: 's',
  '·': '-',
  '/': '-',
  _: '-',
  ',': '-',
  ':': '-',
  ';': '-',
};

export const removeDiacritics = (value: unknown): string =>
  String(value)
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

export const slugify = (value: unknown): string =>
  removeDiacritics(value)
    .toLowerCase()
    .trim()
    .replace(/\s+/g, '-')
    .replace(/[æłœøß·/_,:;]/g, (character) => plain[character] ?? '')
    .replace(/[^a-z\d-]/g, '')
    .replace(/-+/g, '-')
    .replace(/^-|-$/g, '');

const slugs = new Map<string, string>();

/** For words of the string table alone: what was once made is kept. */
export const slugifyWithCache = (text: string): string => {
  const slug = slugs.get(text) || slugify(text);
  slugs.set(text, slug);
  return slug;
};
