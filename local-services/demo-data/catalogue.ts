import type { SiteName } from '@/shared-common/enums/SiteName';
import catalogues from './catalogues.json';

export type CatalogueEntry = { name: string; isMainAttribute: boolean; options: readonly string[] };

export const catalogueOf = (site: SiteName): Readonly<Record<string, readonly CatalogueEntry[]>> =>
  Object.fromEntries(
    Object.entries(catalogues[site]).map(([category, entries]) => [
      category,
      entries.map((entry) => ({
        ...entry,
        options: entry.options.map((option) => `${category}.${entry.name}.${option}`),
      })),
    ]),
  );
