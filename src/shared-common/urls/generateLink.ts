type LinkValue = string | number | boolean | null | undefined;
export type LinkValues<TName extends string = string> = { readonly [name in TName]?: LinkValue };

/** A value may itself be a path: its pieces are encoded one by one. */
const encodePieces = (pieces: readonly string[]) => pieces.map(encodeURIComponent).join('/');
const canStay = (piece: string) => !['', '.', '..'].includes(piece);

/** No value can climb out of its place in the path. */
export const encodePath = (value: string): string => encodePieces(value.split('/').filter(canStay));

/**
 * Makes a function that fills the holes of a template ("/user/[slug]/") and appends the other values as its query.
 * Values are written in lower case, unless `skipTransform` names them; a hole without a value stays.
 */
export const generateLink =
  <TName extends string = string>(
    template: string,
    queryKeys: readonly string[] = [],
    { skipTransform = [] }: { skipTransform?: readonly string[] } = {},
  ) =>
  (values: LinkValues<TName> = {}): string =>
    Object.entries<LinkValue>(values).reduce((link, [name, value]) => {
      const text = skipTransform.includes(name) ? String(value ?? '') : String(value ?? '').toLowerCase();
      if (queryKeys.includes(name)) {
        if (!text) return link;
        return `${link}${link.includes('?') ? '&' : '?'}${name}=${encodePieces(text.split('/'))}`;
      }
      const path = encodePath(text);
      // A function, since a text may hold "$&", which would stand for the hole itself.
      return path ? link.replace(`[${name}]`, () => path) : link;
    }, template);
