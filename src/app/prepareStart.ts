import { loadIconFont } from '@/mobile-ui-library/icon/loadIconFont';
import { setupTranslations } from '@/translations/i18n';

/** What must stand before the first component: called by the entry point, in this order. */
export const prepareStart = () => {
  setupTranslations('en');
  loadIconFont();
};
