import type { SiteName } from '@/shared-common/enums/SiteName';

/** Beginnings of numbers that no one is given, where a country keeps such a range. */
const ranges: Record<SiteName, [countryCode: string, start: string]> = {
  brindlewick: ['+44', '7700900'],
  kestova: ['+31', '612345'],
  zelmora: ['+39', '3120000'],
  quarvit: ['+34', '600000'],
  olvane: ['+46', '701740'],
  dravenmoor: ['+1', '2025550'],
};

export const phoneNumber = (site: SiteName, index: number) => {
  const [countryCode, start] = ranges[site];
  return { countryCode, number: `${start}${String(index).padStart(3, '0')}` };
};
