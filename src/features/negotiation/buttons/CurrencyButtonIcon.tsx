import { getCurrencyIcon } from '@/mobile-ui-library/getCurrencyIcon';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { marketplace } from '@/sites';

type Props = { color?: string; size: number };

/** For a button's `icon`. */
export const CurrencyButtonIcon = ({ color, size }: Props) => (
  <BaseIcon name={getCurrencyIcon(marketplace.currency.code)} style={{ color, fontSize: size }} />
);
