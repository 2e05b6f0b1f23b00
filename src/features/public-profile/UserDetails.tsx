/*
 * Shows a public profile, or in its place a spinner, a failure with a retry, or a not-found page.
 * UserDetails picks among these from what useUserDetails returns and hands a loaded user to
 * Profile, which lays out the sections. Profile owns the scroll view and uses it to bring the
 * listings back to their top when a page is turned.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { formatGalleryMedia } from '@/features/listing-media/formatGalleryMedia';
import { ImageGallerySlider } from '@/features/listing-media/ImageGallerySlider';
import { LoadFailed } from '@/mobile-ui-library/LoadFailed';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { NotFound } from '@/mobile-ui-library/NotFound';
import { getPublicName } from '@/shared-frontend/users/getPublicName';
import { AboutSection } from './about/AboutSection';
import { useIsShownAboutUs } from './about/useIsShownAboutUs';
import { UserBadges } from './badges/UserBadges';
import { UserContactAndShare } from './information/UserContactAndShare';
import { UserInformation } from './information/UserInformation';
import { UserDetailsListingsList } from './listings/UserDetailsListingsList';
import type { ProfileUser } from './ProfileUser';
import { PetParentsSection } from './parents/PetParentsSection';
import { UserReport } from './report/UserReport';
import { SellerReviews } from './reviews/SellerReviews';
import { useUserDetails } from './useUserDetails';

/** What others see of a user. */
export const UserDetails = () => {
  const { user, loading, failure, retry, openChatOnMount } = useUserDetails();
  // What is read again stays: a report that was begun would go with it.
  if (loading && !user) {
    return (
      <View className="flex-1 items-center justify-center bg-surface-primary">
        <Spinner size="large" colorClassName="accent-brand" />
      </View>
    );
  }
  // Loading has ended without a user: a failure offers another try, and no failure means there is
  // no such user.
  if (!user) {
    return (
      <View className="flex-1 bg-surface-primary p-[40px]">
        {failure ? <LoadFailed failure={failure} onRetry={retry} /> : <NotFound />}
      </View>
    );
  }
  // The key ties the subtree to one user. Another id mounts Profile afresh, so scroll position and
  // the children's state don't carry over, while reading the same user again keeps them.
  return <Profile key={user.id} user={user} openChatOnMount={openChatOnMount} />;
};

const Profile = ({ user, openChatOnMount }: { user: ProfileUser; openChatOnMount?: boolean }) => {
  const scrollView = useRef<ScrollView>(null);
  // A ref and not state: the offset is read only at a page turn, so a new measurement needn't
  // render the profile again.
  const listingsTop = useRef(0);
  // Uses || so that an empty name becomes a dash too, which ?? would let through.
  const name = getPublicName(user) || '-';
  const media = formatGalleryMedia(user.breederMedia?.images, user.breederMedia?.videos);
  // The reviews hang on a ternary because && with a count of 0 would yield the number itself, and
  // React Native refuses text outside a Text. useIsShownAboutUs is called within the markup but on
  // every render, as a hook must be; don't move it behind a condition.
  return (
    <ScrollView ref={scrollView} className="bg-surface-primary" showsVerticalScrollIndicator={false}>
      {media.length > 0 && (
        <View className="pt-300">
          <ImageGallerySlider media={media} shouldShowBoost={false} />
        </View>
      )}
      <View className="m-300 rounded-[8px] border border-border-secondary">
        <UserInformation user={user} name={name} />
        <UserContactAndShare user={user} openChatOnMount={openChatOnMount} />
      </View>
      <AboutSection
        user={user}
        breeds={user.breederDirectory?.breeds}
        website={user.contactDetails?.website}
        isShownAboutUs={useIsShownAboutUs(user)}
      />
      <UserBadges user={user} />
      <View
        onLayout={({ nativeEvent }) => {
          // Measured against the parent, here the scroll view's content, so it can go to scrollTo
          // unchanged: at 900, a page turn scrolls to 900. The wrapping View must therefore stay a
          // direct child of the ScrollView. Layout reports again when the sections above change
          // height.
          listingsTop.current = nativeEvent.layout.y;
        }}
      >
        <UserDetailsListingsList
          user={user}
          onPageTurn={() => scrollView.current?.scrollTo({ y: listingsTop.current, animated: false })}
        />
      </View>
      {user.sellerReviewsCount ? <SellerReviews user={user} /> : null}
      <PetParentsSection userId={user.id} />
      <UserReport user={user} />
    </ScrollView>
  );
};
