/** A region that the results around a town fall into, and how many of them. */
export type SearchLocationOption = {
  adminRegion1: string;
  count?: number | null;
  adminRegion2?: { name?: string | null; count?: number | null }[] | null;
};
