import type { ValidationError } from 'yup';

type Tree = Record<string, unknown>;
type Failure = { parts: readonly string[]; type?: string; message: unknown };

const partsOf = (path: string) => path.split(/[.[\]"]+/).filter(Boolean);
const isTree = (value: unknown): value is Tree => typeof value === 'object' && value !== null;

const enter = (tree: Tree, part: string, next = ''): Tree => {
  const branch = tree[part];
  if (isTree(branch)) return branch;
  // An error stands in a real list where the form's value does.
  const grown = (/^\d+$/.test(next) ? [] : {}) as Tree;
  tree[part] = grown;
  return grown;
};

const mark = (errors: Tree, parts: readonly string[], { type, message }: Failure) => {
  const place = parts.reduce((tree, part, index) => enter(tree, part, parts[index + 1]), errors);
  if (place.type === undefined) Object.assign(place, { type, message });
};

/**
 * The first failure of every path, nested like the form's values. A field out of `names` that holds a whole record
 * also carries the first failure among its parts: the form drops an error that has no type of its own.
 */
export const toFormErrors = (failure: ValidationError, names: readonly string[]): Tree => {
  const errors: Tree = {};
  const failures = (failure.inner.length > 0 ? failure.inner : [failure]).map(({ path, type, message }) => ({
    parts: path ? partsOf(path) : ['root'],
    type,
    message,
  }));
  for (const each of failures) mark(errors, each.parts, each);
  for (const name of names) {
    const parts = partsOf(name);
    const first = failures.find((each) => parts.every((part, index) => part === each.parts[index]));
    if (first) mark(errors, parts, first);
  }
  return errors;
};
