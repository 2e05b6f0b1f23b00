import { makeAccountTypeKey } from '@/shared-common/keys/makeAccountTypeKey';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import {
  isKcLicenseApproved,
  isLicenseApproved,
  isRescueCharity,
} from '@/shared-frontend/users/sellerStanding';
import type { Translate } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import { type FormattedAttribute, formatListingAttributes } from './formatListingAttributes';
import { makeCounterRows, makeLocationRows } from './viewsAndPlaceRows';

type Options = {
  listing: ListingRecord;
  translate: Translate;
  marketplace: MarketplaceConfig;
  today: number;
};

/** What stands behind the seller, where there is something. */
const getAdvertiserType = (user: ListingRecord['user'], t: Translate) => {
  const type = user?.generalInformations?.userType?.type;
  if (!type) return undefined;
  const licences = [
    isLicenseApproved(user) && t(makeAccountTypeKey(type, { isLicenseApproved: true })),
    isKcLicenseApproved(user) && t(makeAccountTypeKey(type, { isKcLicenseApproved: true })),
  ].filter(Boolean);
  if (type === UserTypeEnum.Breeder && licences.length) return licences.join(', ');
  return isRescueCharity(user) ? t(makeAccountTypeKey(type)) : undefined;
};

export const makeAttributesList = ({
  listing,
  translate,
  marketplace,
  today,
}: Options): FormattedAttribute[] => {
  const advertiser = getAdvertiserType(listing.user, translate);
  return [
    ...makeCounterRows(listing, translate),
    ...makeLocationRows(listing, translate, marketplace),
    ...(advertiser
      ? [{ key: 'advertiserType', label: translate('listingDetails:advertiserType'), value: advertiser }]
      : []),
    ...formatListingAttributes({ listing, marketplace, t: translate, today }).sort((a, b) =>
      a.label.localeCompare(b.label),
    ),
  ];
};
