import { View } from 'react-native';
import { UserAvatar } from '@/mobile-ui-library/avatar/UserAvatar';
import { SellerReviewScore } from '@/mobile-ui-library/SellerReviewScore';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import type { ProfileUser } from '../ProfileUser';

export const UserTitle = ({ user, name }: { user: ProfileUser; name: string }) => (
  <View className="flex-row items-center gap-300 py-300">
    <View className="flex-1 gap-50">
      <TextH3PalmMedium role="heading" numberOfLines={2}>
        {name}
      </TextH3PalmMedium>
      <SellerReviewScore averageRating={user.sellerReviewsAverageRating} />
    </View>
    <UserAvatar size="l" profileImage={user.profileImage} />
  </View>
);
