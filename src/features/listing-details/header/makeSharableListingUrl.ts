/*
 * Turns a slug and a route builder into a full link that names sharing as its source.
 */
import { getFullUrlForRoute } from '@/navigation/getFullUrlForRoute';
import { ListingOstrellSource } from '@/shared-common/enums/ListingOstrellSource';

export type SharedListing = {
  slug?: string | null;
  routingPath: (values: { slug: string; ostrell_source: string }) => string;
};

/**
 * A null or missing slug becomes an empty string, because routingPath accepts only strings.
 */
export const makeSharableListingUrl = ({ slug, routingPath }: SharedListing) =>
  getFullUrlForRoute(routingPath({ slug: slug ?? '', ostrell_source: ListingOstrellSource.Share }));
