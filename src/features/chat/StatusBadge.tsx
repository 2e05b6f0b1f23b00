import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { type ColorName, colors } from '@/mobile-ui-library/theme/theme';
import { ListingStatus } from '@/shared-common/enums/ListingStatus';
import { UserStatus } from '@/shared-common/enums/UserStatus';
import { t } from '@/translations/i18n';

type Tone = { color: ColorName; background: string };

const waiting: Tone = { color: 'orange-500', background: 'rgba(255, 200, 0, 0.16)' };
const stopped: Tone = { color: 'red-500', background: 'rgba(255, 0, 0, 0.16)' };
const running: Tone = { color: 'teal-500', background: colors['teal-100'] };
const over: Tone = { color: 'grey-500', background: colors['grey-50'] };

const listingTones: Record<ListingStatus, Tone> = {
  [ListingStatus.Pending]: waiting,
  [ListingStatus.PendingPayment]: waiting,
  [ListingStatus.Review]: stopped,
  [ListingStatus.Blocked]: stopped,
  [ListingStatus.Active]: running,
  [ListingStatus.Expired]: over,
  [ListingStatus.Closed]: over,
  [ListingStatus.Draft]: over,
  [ListingStatus.Deleted]: over,
};

type LabelProps = { text: string; tone: Tone; icon?: ReactNode; style?: StyleProp<ViewStyle> };

const StatusLabel = ({ text, tone: { color, background }, icon, style }: LabelProps) => (
  <View
    className="h-[21px] shrink-0 flex-row items-center gap-100 self-start rounded-[4px] px-[6px]"
    style={[{ backgroundColor: background }, style]}
  >
    {icon}
    <TextPCaptionSemiBold className="text-[10px] uppercase" style={{ color: colors[color] }}>
      {text}
    </TextPCaptionSemiBold>
  </View>
);

export const ListingStatusBadge = ({
  status,
  style,
}: {
  status: ListingStatus;
  style?: StyleProp<ViewStyle>;
}) => (
  <StatusLabel
    // A status that this version doesn't know yet is shown like one that has ended.
    tone={listingTones[status] ?? over}
    text={t(`listingStatus:${status.charAt(0).toLowerCase()}${status.slice(1)}`)}
    style={style}
  />
);

export const UserStatusBadge = ({ status }: { status: UserStatus }) => (
  <StatusLabel
    tone={status === UserStatus.Blocked ? { color: 'red-700', background: colors['red-100'] } : running}
    text={t(`userStatus:${status.toLowerCase()}`)}
    icon={<BaseIcon svg name="BlockedIcon" width={16} height={16} />}
  />
);
