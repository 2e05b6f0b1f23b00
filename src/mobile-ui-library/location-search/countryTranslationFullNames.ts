import { Country } from '@/shared-common/enums/Country';

/** The texts that name the countries. */
export const countryTranslationFullNames: Record<Country, string> = {
  [Country.All]: 'countries:all',
  [Country.GB]: 'countries:unitedKingdom',
  [Country.SE]: 'countries:sweden',
  [Country.IE]: 'countries:ireland',
  [Country.ES]: 'countries:spain',
  [Country.IT]: 'countries:italy',
  [Country.NL]: 'countries:netherlands',
  [Country.BE]: 'countries:belgium',
  [Country.DE]: 'countries:germany',
  [Country.CZ]: 'countries:czechRepublic',
  [Country.DK]: 'countries:denmark',
  [Country.NO]: 'countries:norway',
  [Country.FI]: 'countries:finland',
  [Country.US]: 'countries:unitedStates',
};
