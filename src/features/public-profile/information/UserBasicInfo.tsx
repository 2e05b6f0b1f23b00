import { View } from 'react-native';
import { IconText } from '@/mobile-ui-library/IconText';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNow } from '@/platform/useNow';
import { getMemberResponseTime } from '@/shared-frontend/users/getMemberResponseTime';
import { getUserLastActive } from '@/shared-frontend/users/getUserLastActive';
import { t } from '@/translations/i18n';
import type { ProfileUser } from '../ProfileUser';

const RESPONSE_TIME = 'userDetails:information.averageResponseTime';

export const UserBasicInfo = ({ user }: { user: ProfileUser }) => {
  const { contactDetails, averageResponseTime, createdAt } = user;
  const town = contactDetails?.locationV3?.postalTown;
  const responseTime = contactDetails?.phoneCallsOnly
    ? undefined
    : getMemberResponseTime(t, averageResponseTime, RESPONSE_TIME);
  const memberSince = new Date(createdAt ?? '').getFullYear();
  const lastActive = useNow((now) => getUserLastActive(user, t, now));
  const rows = [
    { icon: 'Time', text: lastActive },
    { icon: 'Reply', text: responseTime },
  ];
  return (
    <View className="gap-100 py-250">
      {town ? (
        <IconText icon="Location" iconSize={20} color="color-action-primary">
          <TextH6SemiBold className="shrink text-action-primary">{town}</TextH6SemiBold>
        </IconText>
      ) : null}
      {rows.map(({ icon, text }) =>
        text ? (
          <IconText key={icon} icon={icon} iconSize={20}>
            <TextPStandard className="shrink text-content-secondary">{text}</TextPStandard>
          </IconText>
        ) : null,
      )}
      {memberSince ? (
        <TextPStandard className="ml-[28px] text-content-secondary">
          {t('userDetails:information.memberSince')} {memberSince}
        </TextPStandard>
      ) : null}
    </View>
  );
};
