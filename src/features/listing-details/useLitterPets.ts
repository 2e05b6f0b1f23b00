import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInSight } from '@/navigation/useIsInSight';
import { useOnFocus } from '@/navigation/useOnFocus';
import { appState } from '@/platform/appState';
import { useGetListingPetsBySlugQuery } from './listingDetails.generated';

/** An advert and what opens from it look at the same pets: one answer is enough for both. */
const MOMENT = 2000;
const askedAt = new Map<string, number>();
const isJustAsked = (slug = '') => Date.now() - (askedAt.get(slug) ?? 0) < MOMENT;

/** The pets of an advert. They come and go quickly: what is known shows at once, and each look at them asks anew. */
export const useLitterPets = (slug?: string) => {
  const isInSight = useIsInSight();
  const [fetchPolicy] = useState<'cache-first' | 'cache-and-network'>(() =>
    isJustAsked(slug) ? 'cache-first' : 'cache-and-network',
  );
  const { data, error, loading, refetch } = useGetListingPetsBySlugQuery({
    variables: { slug: slug ?? '' },
    skip: !slug,
    fetchPolicy,
    notifyOnNetworkStatusChange: false,
  });
  useEffect(() => {
    if (slug && !isJustAsked(slug)) askedAt.set(slug, Date.now());
  }, [slug]);

  const renew = async () => {
    if (!slug) return;
    askedAt.set(slug, Date.now());
    // After a failure the pets stay as they were.
    await refetch({ slug }).catch(() => undefined);
  };
  const look = useEffectEvent(() => {
    if (!isJustAsked(slug) && isInSight()) renew();
  });
  useOnFocus(() => look());
  useEffect(() => appState.onChange((state) => state === 'active' && look()), []);

  return { pets: data?.getListingPetsBySlug?.items, error, loading: loading && !data, renew };
};
