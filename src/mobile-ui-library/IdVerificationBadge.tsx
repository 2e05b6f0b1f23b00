import { View } from 'react-native';
import { t } from '@/translations/i18n';
import { BaseIcon } from './icon/BaseIcon';
import { TextPCaptionSemiBold } from './text/TextPCaptionSemiBold';
import { colors } from './theme/theme';

type Props = {
  verified?: boolean | null;
  pending?: boolean | null;
  /** A label beside a name, or a block of its own. Without a type: the plain words. */
  badgeType?: 'text' | 'block';
};

const looks = {
  text: { row: 'gap-50', color: 'blue-500' },
  block: { row: 'gap-100 rounded-[4px] bg-blue-500 px-200 py-100', color: 'blue-100' },
  plain: { row: '', color: 'color-content-primary' },
} as const;

/** The key of what is known about somebody's identity papers. */
export const createIdentityBadgeTranslationHelper =
  (namespace = '') =>
  ({ isPending, isVerified }: { isPending?: boolean | null; isVerified?: boolean | null }) => {
    const key = isVerified ? 'idVerified' : 'idNotVerified';
    return [namespace, isPending ? 'idResultsPending' : key].filter(Boolean).join(':');
  };

const getKey = createIdentityBadgeTranslationHelper('common');

export const IdVerificationBadgeSmall = () => (
  <BaseIcon name="IdVerified" style={{ marginLeft: 8, fontSize: 16, color: colors['blue-500'] }} />
);

/** Whether somebody's identity was verified. Anything short of it is pale. */
export const IdVerificationBadge = ({ verified, pending, badgeType }: Props) => {
  const { row, color } = looks[badgeType ?? 'plain'];
  return (
    <View className={`flex-row items-center self-start ${row}`} style={{ opacity: verified ? 1 : 0.4 }}>
      {badgeType === 'text' && <IdVerificationBadgeSmall />}
      {badgeType === 'block' && <BaseIcon name="IdVerified" style={{ fontSize: 16, color: colors[color] }} />}
      <TextPCaptionSemiBold className="text-[10px] uppercase" style={{ color: colors[color] }}>
        {t(getKey({ isPending: pending, isVerified: verified }))}
      </TextPCaptionSemiBold>
    </View>
  );
};
