import { lazyPart } from '@/navigation/lazyPart';

/** Somebody's public profile, for every stack that opens it. */
export const userScreen = {
  component: lazyPart(async () => (await import('./UserDetails')).UserDetails),
};
