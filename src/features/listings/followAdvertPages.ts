import type {
  GetListingDetailsBySlugQuery,
  GetPetListingDetailsBySlugQuery,
} from '@/features/listing-details/listingDetails.generated';
import { watchAnswers } from '@/services/graphql/answers';
import { renewCards } from './search/renewCards';
import { makeAnswersRenewer } from './searchAnswers';

type PageAnswer = Partial<GetListingDetailsBySlugQuery & GetPetListingDetailsBySlugQuery> | undefined;

/** The cards that lie below a page take over what it has learned of their advert. */
export const followAdvertPages = () =>
  watchAnswers(() => {
    const renewAnswers = makeAnswersRenewer();
    return (data) => {
      const { getListingBySlug: litter, getPetListingBySlug: pet } = (data as PageAnswer) ?? {};
      const page = litter ?? pet;
      if (page) renewAnswers((held) => renewCards(held, page));
    };
  });
