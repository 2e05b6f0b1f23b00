/*
 * Fills the lower part of a details page from the listing alone. The seller's fields are spread
 * over the owner block, with activity and membership texts worked out against the current time.
 * Reporting is split in two: a row that asks for the report and a modal that is told whether to
 * show, joined by one piece of state held here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { useNow } from '@/platform/useNow';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import { getPublicName } from '@/shared-frontend/users/getPublicName';
import { getUserLastActive } from '@/shared-frontend/users/getUserLastActive';
import { getUserMemberSince } from '@/shared-frontend/users/getUserMemberSince';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { ListingDetailsWelfareBanner } from './ListingDetailsWelfareBanner';
import type { ListingRecord } from './ListingRecord';
import { ListingDetailsPedigree } from './pedigree/ListingDetailsPedigree';
import { ListingDetailsReportModal } from './report/ListingDetailsReportModal';
import { ListingReport } from './report/ListingReport';
import { PetOwner } from './seller/PetOwner';
import { useOpenUserProfile } from './seller/useOpenUserProfile';
import { SimilarListings } from './similar/SimilarListings';

/** What stands below an advert's own facts: its family, whoever offers it, a way to report it, others like it. */
export const SellerAndSimilar = ({ listing }: { listing: ListingRecord }) => {
  // Shared by the report row, which sets it, and the modal, which reads it and clears it through
  // `closeModal`. The modal stays in the tree while closed and is steered by `isVisible`.
  const [isReportOpen, setIsReportOpen] = useState(false);
  // The seller may be absent; everything below reads it with `?.` or passes it on whole, so the
  // owner block is rendered even then.
  const { user: seller, slug, locationV3 } = listing;
  // Hooks have to run on every render in the same order, so this one is called even without a
  // seller and then gets undefined as the id.
  const openProfile = useOpenUserProfile(seller?.id);
  // The time comes in as an argument from `useNow`, so this text and the one below do not read the
  // clock themselves during a render.
  const lastActive = useNow((now) => getUserLastActive(seller, t, now));
  // Similar adverts, further down, are looked up by slug and shown for whole adverts; a single
  // pet's page, or a listing without a slug, goes without them.
  const memberSince = useNow((now) => getUserMemberSince(seller, t, now, { useMonthYearFormat: true }));
  return (
    <>
      <ListingDetailsPedigree listing={listing} />
      <View className="gap-300 px-300 pt-400 pb-300">
        <PetOwner
          lastActive={lastActive}
          memberSince={memberSince}
          profileImage={seller?.profileImage}
          name={getPublicName(seller)}
          listingsCount={seller?.activeListingsCount}
          onUserProfilePress={openProfile}
          userId={seller?.id}
          license={seller?.license}
          location={locationV3?.postalTown}
          isUserIdentityVerified={seller?.isUserIdentityVerified}
          user={seller}
          showMessageButton={!seller?.contactDetails?.phoneCallsOnly}
        />
        <ListingReport openModal={() => setIsReportOpen(true)} />
        {marketplace.welfareBanner.enabled && <ListingDetailsWelfareBanner />}
      </View>
      {!isPetListing(listing) && slug && (
        <SimilarListings
          slug={slug}
          title={
            <TextH3PalmMedium role="heading" className="px-300">
              {t('listingDetails:similarListings')}
            </TextH3PalmMedium>
          }
        />
      )}
      <ListingDetailsReportModal
        listing={listing}
        isVisible={isReportOpen}
        closeModal={() => setIsReportOpen(false)}
      />
    </>
  );
};
