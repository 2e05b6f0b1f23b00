/*
 * Makes the translation keys of a payment request, with one entry for each pet context. A key is
 * put together from the side, the context's segment, who initiated and whether the seller is
 * verified.
 */
import { type PetContext, petContextSegment } from './PetContext';

export type RequestedEntry = {
  seller: { header: string; message: string; action: string };
  buyer: { header: string; message: string; note: string };
};

type Options = { isSellerVerified: boolean; isInitiatedBySeller: boolean };

const makeEntry = (
  { isSellerVerified, isInitiatedBySeller }: Options,
  petContext: PetContext,
): RequestedEntry => {
  const segment = petContextSegment[petContext];
  const seller = `negotiation:requested.message.seller${segment}`;
  const buyer = `negotiation:requested.message.buyer${segment}`;
  const regular = isSellerVerified ? 'regular' : 'nonVerified';
  // Who initiated goes before verification: an unverified seller who invited gets
  // initiatedBySeller.regularHeader, and one who was asked gets nonVerifiedHeader. The action and
  // the buyer's note depend on verification alone.
  const asked = isInitiatedBySeller ? 'initiatedBySeller.regular' : regular;
  return {
    seller: {
      header: `${seller}.${asked}Header`,
      message: `${seller}.${asked}Message`,
      action: isSellerVerified
        ? 'negotiation:acceptPayment.regularButtonText'
        : 'negotiation:acceptPayment.nonVerifiedButtonText',
    },
    buyer: {
      header: `${buyer}.initiatedBySeller.regularHeader`,
      message: `${buyer}.${isInitiatedBySeller ? 'initiatedBySeller.' : ''}regularMessage`,
      note: `${buyer}.${regular}Note`,
    },
  };
};

/** The request's texts differ by who asked whom, and by whether the seller could take money then. */
export const makeRequestedVariants = (options: Options): Record<PetContext, RequestedEntry> => ({
  litter: makeEntry(options, 'litter'),
  singlePet: makeEntry(options, 'singlePet'),
  multiPet: makeEntry(options, 'multiPet'),
});
