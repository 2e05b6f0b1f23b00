/*
 * True when there is an about text, at least one breed or a website that toWebsiteUrl accepts.
 */
import { toWebsiteUrl } from '@/shared-common/validation/website';
import type { ProfileUser } from '../ProfileUser';

export const useIsShownAboutUs = ({ about, breederDirectory, contactDetails }: ProfileUser) =>
  Boolean(about || breederDirectory?.breeds?.length || toWebsiteUrl(contactDetails?.website));
