import { slugify } from '@/shared-common/urls/slugify';

/** Identifies a place by its country, regions and town. */
export const urlTreeOf = (names: string[]) => `/${names.map(slugify).join('/')}/`;
