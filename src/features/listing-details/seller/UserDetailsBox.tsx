/*
 * Draws the details of a seller as a stack of padded blocks: name, reviews, avatar and contact
 * buttons first, then facts, then optional blocks for a verified identity and an approved licence.
 * It keeps no state: what comes in through the props is handed on to the children that draw it.
 * The optional blocks depend on the data alone, so a seller with neither gets just the first two.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ContactActions } from '@/features/contact/ContactActions';
import { Badge } from '@/features/listing-media/Badge';
import { IdVerifiedBadge } from '@/features/listing-tile/IdVerifiedBadge';
import { UserAvatar } from '@/mobile-ui-library/avatar/UserAvatar';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { LicenseStatus } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import type { Seller } from '../ListingRecord';
import { LicenseInformation } from './LicenseInformation';
import { SellerFacts } from './SellerFacts';
import { UserReviews } from './UserReviews';

export type UserDetailsBoxProps = {
  name: string;
  profileImage: Seller['profileImage'];
  lastActive: string;
  memberSince: string;
  location?: string | null;
  license: Seller['license'];
  isUserIdentityVerified?: boolean | null;
  userId?: string;
  user?: Seller | null;
  showMessageButton: boolean;
  showPhoneNumber?: boolean;
  isUserProfile?: boolean;
  /**
   * Governs the line under the first block only. The blocks further down draw theirs whatever is
   * passed here.
   */
  hasSeparators?: boolean;
  /**
   * Without a handler the header row is disabled, so name and avatar still show but can't be
   * pressed.
   */
  onUserProfilePress?: () => void;
};

export const UserDetailsBox = ({
  name,
  profileImage,
  lastActive,
  memberSince,
  location,
  license,
  isUserIdentityVerified,
  userId,
  user,
  showMessageButton,
  showPhoneNumber = false,
  isUserProfile,
  hasSeparators = false,
  onUserProfilePress,
}: UserDetailsBoxProps) => {
  // An approved status alone is not enough. With status Approved, a number, but authorityName
  // null, the chain ends in null and the licence block stays away.
  const isLicensed = license?.status === LicenseStatus.Approved && license.number && license.authorityName;
  return (
    <>
      <Block hasSeparator={hasSeparators}>
        <TouchableOpacity
          role="link"
          aria-label={name}
          disabled={!onUserProfilePress}
          onPress={onUserProfilePress}
          className="flex-row items-center gap-300"
        >
          <View className="flex-1 gap-100">
            <TextH3PalmMedium numberOfLines={2}>{name}</TextH3PalmMedium>
            <UserReviews user={user} />
          </View>
          <UserAvatar size="l" profileImage={profileImage} />
        </TouchableOpacity>
        <ContactActions
          userId={userId}
          user={user}
          showMessageButton={showMessageButton}
          showPhoneNumber={showPhoneNumber}
          shouldShowReserveButton={false}
          isUserProfile={isUserProfile}
          testIDSuffix="user-details"
        />
      </Block>
      <Block hasSeparator>
        <SellerFacts location={location} lastActive={lastActive} memberSince={memberSince} user={user} />
      </Block>
      {isUserIdentityVerified && (
        <Block hasSeparator>
          <IdVerifiedBadge style={{ alignSelf: 'flex-start' }} />
          <TextPCaption className="text-content-secondary">
            {t('userDetails:information.idVerifiedInfo', { siteName: marketplace.name })}
          </TextPCaption>
        </Block>
      )}
      {isLicensed && (
        <Block hasSeparator>
          <Badge title={t('accountTypes:LicensedBreeder.title')} bgColor="green-500" textColor="white" />
          <LicenseInformation license={license} />
        </Block>
      )}
    </>
  );
};

/**
 * Shared frame of the blocks. Padding and the gap between children are the same with and without
 * the border. It stands below the component that uses it, which works because it is looked up at
 * render, when the module has already run.
 */
const Block = ({ hasSeparator, children }: { hasSeparator: boolean; children: ReactNode }) => (
  <View className={`gap-300 p-300 ${hasSeparator ? 'border-b border-border-secondary' : ''}`}>
    {children}
  </View>
);
