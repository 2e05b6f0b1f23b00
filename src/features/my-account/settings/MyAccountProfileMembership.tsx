import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { formatDate } from '@/shared-frontend/format/formatDate';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import type { GetMembershipQuery } from '../myAccount.generated';
import { MyAccountProfileBox } from './MyAccountProfileBox';

type Props = { membership: NonNullable<GetMembershipQuery['getMembership']> };

/** Says that a subscription runs. It is managed on the web site. */
export const MyAccountProfileMembership = ({ membership }: Props) => (
  <MyAccountProfileBox headerText={t('membership:title', { sitename: marketplace.name })}>
    <View className="gap-100">
      <TextH6SemiBold>{t('membership:activeSubscription')}</TextH6SemiBold>
      <TextPStandard>
        {t('membership:renewalDate', { date: formatDate(membership.endDate ?? '') })}
      </TextPStandard>
      <View className="flex-row gap-200">
        <BaseIcon name="Tooltip" style={{ fontSize: 16, color: colors['color-content-secondary'] }} />
        <TextPCaption className="flex-1 text-content-secondary">{t('membership:manageOnWeb')}</TextPCaption>
      </View>
    </View>
  </MyAccountProfileBox>
);
