/*
 * Frames the seller's details in a card, with a button to their other listings underneath. Both
 * lead to the same onUserProfilePress but pass different sources, so the handler can tell which
 * was pressed. Missing activity and membership dates are replaced by a dash before they reach the
 * box.
 */
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { UserProfileOstrellSource } from '@/shared-common/enums/UserProfileOstrellSource';
import { t } from '@/translations/i18n';
import { UserDetailsBox, type UserDetailsBoxProps } from './UserDetailsBox';

/**
 * Leaves out the two props that PetOwner sets itself: separators are always on, and the press
 * handler is replaced by one that receives its origin.
 */
type Props = Omit<UserDetailsBoxProps, 'hasSeparators' | 'onUserProfilePress'> & {
  /**
   * Null or missing counts as 0 in the button's text; the button itself stays.
   */
  listingsCount?: number | null;
  onUserProfilePress: (origin: UserProfileOstrellSource) => void;
};

/** Who offers the listing, how to reach them, and the way to the rest of what they offer. */
export const PetOwner = ({
  lastActive,
  memberSince,
  listingsCount,
  onUserProfilePress,
  ...seller
}: Props) => (
  <View className="w-full rounded-[8px] border border-border-secondary bg-surface-primary">
    <UserDetailsBox
      {...seller}
      hasSeparators
      lastActive={lastActive || '-'}
      memberSince={`${t('listingDetails:memberFor')}: ${memberSince || '-'}`}
      onUserProfilePress={() => onUserProfilePress(UserProfileOstrellSource.Profile)}
    />
    <View className="p-300">
      <Button
        variant="tertiary"
        size="large"
        onPress={() => onUserProfilePress(UserProfileOstrellSource.AllAdverts)}
      >
        {t('listingDetails:viewOtherListings', { count: listingsCount ?? 0 })}
      </Button>
    </View>
  </View>
);
