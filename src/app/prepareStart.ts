import { loadFonts } from '@/mobile-ui-library/theme/loadFonts';
import { setupTranslations } from '@/translations/i18n';

/** What must stand before the first component: called by the entry point, in this order. */
export const prepareStart = () => {
  setupTranslations('en');
  loadFonts();
};
