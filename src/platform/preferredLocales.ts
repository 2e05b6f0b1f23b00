import { getLocales } from 'expo-localization';

/** The languages that the device's owner reads, the favourite first. */
export const getPreferredLocales = () => getLocales().map(({ languageTag }) => languageTag);
