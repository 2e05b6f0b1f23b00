import { accountAnswers } from './account';
import { applicationAnswers } from './applications';
import type { Answer, Call } from './Call';
import { chatAnswers } from './chat';
import { contactAnswers } from './contact';
import { identityAnswers } from './identity';
import { listingFields } from './listingFields';
import { listingAnswers } from './listings';
import { locationAnswers } from './locations';
import { negotiationAnswers } from './negotiations';
import { payByPinAnswers } from './payByPin';
import { paymentAnswers } from './payments';
import { petParentAnswers } from './petParents';
import { profileAnswers } from './profile';
import { reportAnswers } from './reports';
import { reviewAnswers } from './reviews';
import { savedItemAnswers } from './savedItems';
import { sessionAnswers } from './session';
import { signInAnswers } from './signIn';
import { signUpAnswers } from './signUp';
import { uploadAnswers } from './uploads';

/** What Query and Mutation answer. A field that is missing here answers with an error that names it. */
export const answers: Record<string, Answer> = {
  ...accountAnswers,
  ...applicationAnswers,
  ...chatAnswers,
  ...contactAnswers,
  ...identityAnswers,
  ...listingAnswers,
  ...locationAnswers,
  ...negotiationAnswers,
  ...payByPinAnswers,
  ...paymentAnswers,
  ...petParentAnswers,
  ...profileAnswers,
  ...reportAnswers,
  ...reviewAnswers,
  ...savedItemAnswers,
  ...sessionAnswers,
  ...signInAnswers,
  ...signUpAnswers,
  ...uploadAnswers,
};

type Field = { field(source: unknown, args: object, call: Call): unknown }['field'];

/** Fields of other types that are worked out when asked for. */
export const fields: Record<string, Record<string, Field>> = {
  Listing: listingFields,
  PetListing: listingFields,
};
