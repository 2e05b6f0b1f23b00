import type { ComponentProps } from 'react';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { colors } from '@/mobile-ui-library/theme/theme';

type Props = Omit<ComponentProps<typeof BaseIcon>, 'name' | 'svg'> & { icon?: string | null };

/** The symbol of a sex. Nothing where none is known. */
export const GenderIcon = ({ icon, ...props }: Props) =>
  icon ? (
    <BaseIcon
      svg
      name={icon.toLowerCase() === 'female' ? 'Female' : 'Male'}
      width={16}
      height={16}
      color={colors['color-content-primary']}
      style={{ marginRight: 5 }}
      {...props}
    />
  ) : null;
