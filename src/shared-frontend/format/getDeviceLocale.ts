import { getPreferredLocales } from '@/platform/preferredLocales';

/** Language and region of the device. A language without a region counts as spoken in Britain. */
export const getDeviceLocale = () => {
  const [language = '', region = 'GB'] = (getPreferredLocales()[0] || 'en-GB').replace('_', '-').split('-');
  return `${language.toLowerCase()}-${region.toUpperCase()}`;
};
