/*
 * Picks the names of a horse's ancestors out of its attributes. pedigreeLines serves twice: the
 * view draws from it, and its flattened keys decide which attributes count, so an ancestor added
 * there is both read and shown.
 */
import { Attribute } from '@/shared-common/catalogue/Attribute';
import { dictionaryFromArray } from '@/shared-common/filters/dictionaryFromArray';
import type { ListingRecord } from '../ListingRecord';

/**
 * The parent has to come first in each line, because the view draws index 0 as the top level and
 * indents the others.
 */
export const pedigreeLines = [
  { title: 'listingDetails:sireLine', ancestors: [Attribute.sire, Attribute['s-s'], Attribute['s-d']] },
  { title: 'listingDetails:damLine', ancestors: [Attribute.dam, Attribute['d-s'], Attribute['d-d']] },
] as const;

/**
 * Widened to plain strings so that includes can be asked about any attribute key.
 */
const ancestors: readonly string[] = pedigreeLines.flatMap((line) => line.ancestors);

type Ancestor = { key: string; value: string };

/**
 * The list may hold null entries, and keys or values may be empty. Narrowing the type here lets
 * the dictionary be built from plain strings.
 */
const isKnownAncestor = (entry: ListingRecord['attributes'][number]): entry is Ancestor =>
  !!entry?.key && !!entry.value && ancestors.includes(entry.key);

/** The names that are known. Where one comes twice, the later holds. */
export const readPedigree = ({ attributes }: Pick<ListingRecord, 'attributes'>) =>
  dictionaryFromArray(attributes.filter(isKnownAncestor), 'key', 'value');

export const useListingDetailsPedigree = ({ listing }: { listing: Pick<ListingRecord, 'attributes'> }) => {
  'use memo'; // calls no hook, so the compiler would pass it by
  return { formattedPedigreeAttributes: readPedigree(listing) };
};
