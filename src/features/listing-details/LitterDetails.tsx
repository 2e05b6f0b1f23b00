/*
 * Shows one pet of a litter as a screen of its own, under a back button. The screen takes the
 * tapped pet and its listing from the route, swaps the pet for the entry with the same id from
 * `useLitterPets` once there is one, and hands both to the page below. The listing stays as the
 * route brought it, so the seller and the contact rules come from there, while name, price, status
 * and dates follow the newer pet. If the pet or the listing is missing, the not-found view stands
 * in for the page and the back button stays.
 */
import { useNavigation } from '@react-navigation/native';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { ScrollView, View } from 'react-native';
import { ContactActions } from '@/features/contact/ContactActions';
import { formatGalleryMedia } from '@/features/listing-media/formatGalleryMedia';
import { ImageGallerySlider } from '@/features/listing-media/ImageGallerySlider';
import { GenderIcon } from '@/features/listing-tile/GenderIcon';
import { PetStatusBadge } from '@/features/listing-tile/PetStatusBadge';
import { inTheFlow } from '@/mobile-ui-library/Badge';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { NotFound } from '@/mobile-ui-library/NotFound';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { ChatOstrellSource } from '@/shared-common/enums/ChatOstrellSource';
import { PetStatus } from '@/shared-common/schema.generated';
import { capitalize } from '@/shared-frontend/search/capitalize';
import { marketplace } from '@/sites';
import { getLanguage, t } from '@/translations/i18n';
import type { ListingRecord, LitterPet } from './ListingRecord';
import { formatPetDeposit, formatPetPrice, getPetGender } from './litter/petFormats';
import { shouldShowPhoneNumberOnListingDetails } from './shouldShowPhoneNumberOnListingDetails';
import { useLitterPets } from './useLitterPets';

/**
 * Serves twice: as the shape of the route's params and as the props of `LitterPetPage`. The screen
 * still checks both values before it renders the page, so the page itself can rely on having them.
 */
type Params = { pet: LitterPet; listing: ListingRecord };

/** One pet of a litter: as its card knew it when it was tapped, until there is news. */
export const LitterDetails = () => {
  // The type promises both values, yet they are read with `?.` below, so a route opened without
  // them ends in the not-found view and does not throw.
  const { pet: tapped, listing } = useUnwrapParams<Params>();
  // A listing's slug may be null, and `?? undefined` folds that into the one empty value handed to
  // the hook.
  const { pets } = useLitterPets(listing?.slug ?? undefined);
  // Matching goes by id, so a changed order in the loaded list does no harm. The tapped pet
  // remains while `pets` is undefined, and also when the loaded list no longer holds its id, so a
  // pet that drops out of the litter keeps its last known details on screen.
  const pet = pets?.find(({ id }) => id === tapped?.id) ?? tapped;
  const navigation = useNavigation();
  return (
    <BaseScreen
      edges={['top', 'bottom']}
      containerStyle={{ backgroundColor: colors['color-surface-primary'] }}
    >
      <View className="flex-row border-b border-border-secondary">
        <Button
          variant="ghost-primary"
          icon={({ color, size }) => <BaseIcon name="ArrowLeft" style={{ color, fontSize: size }} />}
          onPress={() => navigation.goBack()}
        >
          {t('common:goBack')}
        </Button>
      </View>
      {pet && listing ? <LitterPetPage pet={pet} listing={listing} /> : <NotFound />}
    </BaseScreen>
  );
};

/**
 * The gallery gets the pet's own images and an empty second list, but the seller of the whole
 * listing. The contact actions combine both too: `petId` names this pet, while the phone and
 * message rules are read from the listing and its seller.
 */
const LitterPetPage = ({ pet, listing }: Params) => {
  // The seller can be null or undefined, hence the `?.` further down. With no seller,
  // `phoneCallsOnly` reads as undefined and the message button is shown.
  const { user: seller } = listing;
  // Comes back empty when there is no gender to show, and the whole row with icon and label is
  // then left out.
  const gender = getPetGender(pet, t);
  // A rehomed pet keeps its page, but its price turns grey and a notice replaces the contact
  // actions, so nobody can write or call about it from here.
  const isGone = pet.status === PetStatus.Rehomed;
  const locale = getLanguage();
  // `parseISO('')` gives an Invalid Date and does not throw, so a missing date and an unreadable
  // one both fail `isValid` below and drop the block. That check has to come before `format`,
  // which throws on an invalid date. A stored '2026-03-05' is read as local midnight and shown as
  // 05.03.2026.
  const leavesOn = parseISO(pet.readyToLeave ?? '');
  return (
    <ScrollView contentContainerClassName="grow">
      <ImageGallerySlider
        media={formatGalleryMedia(pet.media?.images, [])}
        shouldShowBoost={false}
        user={seller}
        shouldShowExpandButton={false}
      />
      <View className="grow gap-300 p-300">
        <View className="flex-row items-start gap-200">
          <TextH3PalmMedium role="heading" className="flex-1">
            {pet.name}
          </TextH3PalmMedium>
          {pet.status && <PetStatusBadge status={pet.status} containerStyle={inTheFlow} />}
        </View>
        {gender && (
          <View className="flex-row items-center">
            <GenderIcon icon={gender.icon} />
            <TextPStandard>{capitalize(gender.label)}</TextPStandard>
          </View>
        )}
        <TextPStandard className={isGone ? 'text-content-tertiary' : 'text-content-secondary'}>
          <TextH3PalmMedium className={isGone ? 'text-content-tertiary' : 'text-brand'}>
            {formatPetPrice(pet, locale, marketplace)}
          </TextH3PalmMedium>{' '}
          {pet.depositAmount
            ? t('listingDetails:petDetails.deposit', { deposit: formatPetDeposit(pet, locale, marketplace) })
            : t('listingDetails:petDetails.noDeposit')}
        </TextPStandard>
        {isValid(leavesOn) && (
          <View>
            <TextH6SemiBold>{t('listingDetails:petDetails.readyToLeave')}</TextH6SemiBold>
            <TextPStandard>{format(leavesOn, 'dd.MM.yyyy')}</TextPStandard>
          </View>
        )}
        {pet.description ? <TextPStandard selectable>{pet.description}</TextPStandard> : null}
        <View className="grow justify-end">
          {isGone ? (
            <TextPStandard className="text-center text-error-dark">
              {t('listingDetails:petDetails.noLongerAvailable')}
            </TextPStandard>
          ) : (
            <ContactActions
              chatSource={ChatOstrellSource.PreviewModal}
              userId={seller?.id}
              petId={pet.id}
              listing={listing}
              showPhoneNumber={shouldShowPhoneNumberOnListingDetails({
                listing,
                shouldShowPhoneNumberForRescue: marketplace.shouldShowPhoneNumberForRescue,
              })}
              showMessageButton={!seller?.contactDetails?.phoneCallsOnly}
              shouldShowReserveButton={false}
              testIDSuffix="litter-details"
            />
          )}
        </View>
      </View>
    </ScrollView>
  );
};
