import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';

/** The country codes of the site's phone numbers, as "Netherlands +31", in the order of their names. */
export const getCountryCodeOptions = () =>
  marketplace.phoneNumberCountryCodes
    .map(({ code, country }) => ({ label: `${t(country)} ${code}`, value: code }))
    .sort((one, other) => one.label.localeCompare(other.label));
