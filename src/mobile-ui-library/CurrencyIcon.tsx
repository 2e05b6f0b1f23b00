import type { ComponentProps } from 'react';
import { Currency } from '@/shared-common/enums/Currency';
import { marketplace } from '@/sites';
import { BaseIcon } from './icon/BaseIcon';

const glyphs: Partial<Record<Currency, string>> = {
  [Currency.EUR]: 'Euro',
  [Currency.GBP]: 'Pound',
  [Currency.USD]: 'Deposit',
};

/** The sign of the site's currency, where there is a glyph for it. */
export const CurrencyIcon = (props: Omit<ComponentProps<typeof BaseIcon>, 'name'>) => {
  const name = glyphs[marketplace.currency.code];
  return name ? <BaseIcon {...props} name={name} /> : null;
};
