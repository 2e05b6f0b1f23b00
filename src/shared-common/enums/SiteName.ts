export const SiteName = {
  Olvane: 'olvane',
  Brindlewick: 'brindlewick',
  Kestova: 'kestova',
  Quarvit: 'quarvit',
  Zelmora: 'zelmora',
  Dravenmoor: 'dravenmoor',
} as const;
export type SiteName = (typeof SiteName)[keyof typeof SiteName];
