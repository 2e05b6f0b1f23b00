/*
 * Draws the strip that tells which listing a conversation belongs to, with its image, name or
 * sexes, price and status. The hook supplies the state and decides whether the litter overview can
 * be opened; the row and the button in it both open it. The overview gets the listing, the pets
 * chosen so far and the functions that report its events to analytics.
 */
import { View } from 'react-native';
import { StreamChatChannelHeaderNegotiationPrice } from '@/features/negotiation/StreamChatChannelHeaderNegotiationPrice';
import { Button } from '@/mobile-ui-library/button/Button';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { t } from '@/translations/i18n';
import { ChatAvatar } from '../ChatAvatar';
import { ListingStatusBadge } from '../StatusBadge';
import { getFormattedGenderLabels, getGenderSummary } from './genderSummary';
import { ChatPetContextLitterOverviewModal } from './litter-overview/ChatPetContextLitterOverviewModal';
import {
  chatLitterOverviewConfirmedAmplitudeEvent,
  chatLitterOverviewDismissedAmplitudeEvent,
  chatLitterOverviewPetToggledAmplitudeEvent,
} from './litter-overview/litterOverviewEvents';
import { StreamChatChannelGenderSummary } from './StreamChatChannelGenderSummary';
import { useStreamChatChannelHeaderListingDetails } from './useStreamChatChannelHeaderListingDetails';

type Props = { channel: ChannelSnapshot; currentUserId?: string };

/** What the conversation is about. From a litter it leads to the choice of pets. */
export const StreamChatChannelHeaderListingDetails = ({ channel, currentUserId }: Props) => {
  // The overview is mounted only while it is visible, because it keeps the time of its opening and
  // whether it was confirmed for one opening only. It also needs a channel and a user.
  const {
    listing,
    channelId,
    withPetContext,
    pets,
    isListingActive,
    isListingBlocked,
    canOpenLitterOverview,
    isNegotiationInProgress,
    hasPaidByPin,
    isLitterOverviewVisible,
    openLitterOverview,
    closeLitterOverview,
  } = useStreamChatChannelHeaderListingDetails({ channel, currentUserId });
  // Nothing is drawn without a listing, and the lines below read its fields without checking
  // again. The hook has to stay above this return, since hooks must run in the same order on each
  // render.
  if (!listing) return null;

  const { name = '', image } = channel.data ?? {};
  // The flag is taken out so that the rest holds just the two numbers, which are spread into the
  // summary. A single pet never gets a summary: its name is shown instead.
  const { showGenderSummary, ...counts } = getGenderSummary(pets);
  // These are translation keys; they become words where they are passed on.
  const { formattedMaleGender, formattedFemaleGender } = getFormattedGenderLabels(listing.category);
  // Empty for an active listing, so the title falls back to the secondary colour through the ||.
  // For an inactive one, name and title both turn tertiary.
  const tone = isListingActive ? '' : 'text-content-tertiary';

  // A price of 0 is left out like a missing one, and Boolean keeps that 0 from being rendered as
  // bare text outside a text component, which React Native does not allow. The status badge
  // appears only when the listing is not active.
  return (
    <>
      <TouchableOpacity
        // The button in it says what a press does.
        accessible={false}
        tabIndex={-1}
        disabled={!canOpenLitterOverview}
        className="flex-row items-center gap-250 px-300 py-200"
        onPress={openLitterOverview}
      >
        <ChatAvatar name={name} image={image} size="m" shape="square" isBlocked={isListingBlocked} />
        <View className="flex-1">
          {showGenderSummary ? (
            <StreamChatChannelGenderSummary
              {...counts}
              formattedMaleGender={t(formattedMaleGender)}
              formattedFemaleGender={t(formattedFemaleGender)}
            />
          ) : (
            <TextH6SemiBold numberOfLines={1} className={tone}>
              {name}
            </TextH6SemiBold>
          )}
          {withPetContext && (
            <TextPStandard numberOfLines={1} className={tone || 'text-content-secondary'}>
              {listing.title}
            </TextPStandard>
          )}
          <View className="flex-row flex-wrap items-center gap-x-200">
            {!listing.hidePrice && Boolean(listing.price?.value) && (
              <StreamChatChannelHeaderNegotiationPrice channel={channel} />
            )}
            {!isListingActive && listing.status && <ListingStatusBadge status={listing.status} />}
          </View>
        </View>
        {canOpenLitterOverview && (
          <Button
            size="small"
            variant="ghost-primary"
            testID="litter-context-overview-trigger"
            onPress={openLitterOverview}
          >
            {t('chat:petContext.litterOverview.detailsLink')}
          </Button>
        )}
      </TouchableOpacity>
      {canOpenLitterOverview && isLitterOverviewVisible && channelId && currentUserId && (
        <ChatPetContextLitterOverviewModal
          visible
          onClose={closeLitterOverview}
          listing={listing}
          listingImage={image}
          channelId={channelId}
          currentPetIds={pets.map(({ id }) => id)}
          isNegotiationInProgress={isNegotiationInProgress}
          hasPaid={hasPaidByPin}
          currentUserId={currentUserId}
          onConfirmed={chatLitterOverviewConfirmedAmplitudeEvent}
          onPetToggled={chatLitterOverviewPetToggledAmplitudeEvent}
          onDismissed={chatLitterOverviewDismissedAmplitudeEvent}
        />
      )}
    </>
  );
};
