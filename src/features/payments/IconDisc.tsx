import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { joinClasses } from '@/mobile-ui-library/theme/joinClasses';
import { colors } from '@/mobile-ui-library/theme/theme';

const tones = {
  money: { disc: 'bg-blue-100', color: colors['blue-500'] },
  yes: { disc: 'bg-teal-100', color: colors['teal-700'] },
  question: { disc: 'bg-orange-100', color: colors['orange-700'] },
  warning: { disc: 'bg-red-100', color: colors['red-700'] },
};

type IconStyle = { fontSize: number; color: string };
type Props = {
  /** A glyph's name, or what draws the icon. */
  icon: string | ((style: IconStyle) => ReactNode);
  tone?: keyof typeof tones;
  isSmall?: boolean;
  className?: string;
};

export const IconDisc = ({ icon, tone = 'money', isSmall = false, className }: Props) => {
  const { disc, color } = tones[tone];
  const style = { fontSize: isSmall ? 24 : 32, color };
  return (
    <View
      className={joinClasses(
        'items-center justify-center rounded-full',
        isSmall ? 'size-[40px]' : 'size-[64px]',
        disc,
        className,
      )}
    >
      {typeof icon === 'string' ? <BaseIcon name={icon} style={style} /> : icon(style)}
    </View>
  );
};
