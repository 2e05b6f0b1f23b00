import { ListingDetailsComponent } from './ListingDetailsComponent';
import type { ListingDetailsData } from './ListingRecord';

type UseLogic = () => ListingDetailsData;

/** A page over the hook that loads its listing. Whoever shows the page may bring another. */
export const makeDetailsScreen = (useDefaultLogic: UseLogic) =>
  function DetailsScreen({ useLogic = useDefaultLogic }: { useLogic?: UseLogic }) {
    const { litter, ...data } = useLogic();
    return <ListingDetailsComponent {...data} litterListing={litter} />;
  };
