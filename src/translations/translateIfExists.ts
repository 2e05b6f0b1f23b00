import type { Translate } from './i18n';

export const translateIfExists = (t: Translate, key?: string | null, values?: Record<string, unknown>) =>
  key ? t(key, values) : '';
