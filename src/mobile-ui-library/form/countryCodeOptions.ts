import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';

type CountryCodeOption = { label: string; value: string };

const makeOptions = (): CountryCodeOption[] =>
  marketplace.phoneNumberCountryCodes
    .map(({ code, country }) => ({ label: `${t(country)} ${code}`, value: code }))
    .sort((one, other) => one.label.localeCompare(other.label));

// Comparing names as people order them takes long, and every form with a phone number asks at each drawing.
let options: CountryCodeOption[] | undefined;

/** The country codes of the site's phone numbers, as "Netherlands +31", in the order of their names. */
export const getCountryCodeOptions = () => {
  options ??= makeOptions();
  return options;
};
