/*
 * Lists a seller's location, last activity, response time and membership. Activity and membership
 * arrive as finished text and are shown as they are, while the response time is worked out here
 * from the seller's record. Its row disappears when there is nothing to tell, whereas a missing
 * location keeps its row and shows a dash.
 */
import { View } from 'react-native';
import { IconText } from '@/mobile-ui-library/IconText';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { getMemberResponseTime } from '@/shared-frontend/users/getMemberResponseTime';
import { t } from '@/translations/i18n';
import type { Seller } from '../ListingRecord';

type Props = { location?: string | null; lastActive: string; memberSince: string; user?: Seller | null };

const PREFIX = 'userDetails:information.averageResponseTime';

export const SellerFacts = ({ location, lastActive, memberSince, user }: Props) => {
  // Only an explicit true counts. With null, or with no contact details, the response time is
  // still looked up.
  const isCalledOnly = user?.contactDetails?.phoneCallsOnly === true;
  // A seller who takes only phone calls gets no response time, even when an average is on record.
  const responseTime = isCalledOnly ? undefined : getMemberResponseTime(t, user?.averageResponseTime, PREFIX);
  return (
    <View className="gap-200">
      <IconText icon="Location" iconSize={20} color="color-action-primary">
        <TextPStandard className="shrink text-action-primary">{location || '-'}</TextPStandard>
      </IconText>
      <IconText icon="Time" iconSize={20}>
        <TextPStandard className="text-content-secondary">{lastActive}</TextPStandard>
      </IconText>
      {responseTime ? (
        <IconText icon="Reply" iconSize={20}>
          <TextPStandard className="text-content-secondary">{responseTime}</TextPStandard>
        </IconText>
      ) : null}
      <TextPStandard className="ml-[28px] text-content-secondary">{memberSince}</TextPStandard>
    </View>
  );
};
