import type { Answer, Call } from './Call';
import { listingFields } from './listingFields';
import { listingAnswers } from './listings';
import { sessionAnswers } from './session';

/** What Query and Mutation answer. A field that is missing here answers with an error that names it. */
export const answers: Record<string, Answer> = { ...listingAnswers, ...sessionAnswers };

type Field = { field(source: unknown, args: object, call: Call): unknown }['field'];

/** Fields of other types that are worked out when asked for. */
export const fields: Record<string, Record<string, Field>> = {
  Listing: listingFields,
  PetListing: listingFields,
};
