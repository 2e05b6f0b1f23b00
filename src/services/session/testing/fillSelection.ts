/*
 * Builds an answer to a GraphQL document from a record of known values. It parses the text,
 * collects the fragments by name, then walks the selections of the first operation and descends
 * wherever the known value is an object.
 */
import { Kind, parse, type SelectionSetNode } from 'graphql';

type Value = { [name: string]: unknown };

const isValue = (value: unknown): value is Value => typeof value === 'object' && value !== null;

/** An answer with every field that an operation selects: the known values, and null for the rest. */
export const fillSelection = (text: string, known: Value): Value => {
  const { definitions } = parse(text);
  const fragments = new Map(
    definitions.flatMap((one) =>
      one.kind === Kind.FRAGMENT_DEFINITION ? [[one.name.value, one.selectionSet] as const] : [],
    ),
  );
  const fill = (set: SelectionSetNode | undefined, values: Value): Value =>
    Object.fromEntries(
      (set?.selections ?? []).flatMap((selection) => {
        if (selection.kind === Kind.FRAGMENT_SPREAD) {
          // A spread adds no level of its own: its fields are read from the same values and join
          // those of the parent.
          return Object.entries(fill(fragments.get(selection.name.value), values));
        }
        if (selection.kind !== Kind.FIELD) return [];
        const value = values[selection.name.value];
        // With `{ me: { id: '1' } }` known, `me { id about }` gives `{ me: { id: '1', about: null
        // } }`.
        return [
          [selection.name.value, isValue(value) ? fill(selection.selectionSet, value) : (value ?? null)],
        ];
      }),
    );
  const operation = definitions.find((one) => one.kind === Kind.OPERATION_DEFINITION);
  return fill(operation?.selectionSet, known);
};
