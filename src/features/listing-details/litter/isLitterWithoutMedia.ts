/*
 * True when no pet has an image, so also for an empty litter.
 */
import type { LitterPet } from '../ListingRecord';

export const isLitterWithoutMedia = (litter: readonly LitterPet[]) =>
  !litter.some(({ media }) => media?.images?.length);
