/*
 * Draws the head of the litter overview from a ready-made summary: the image, the name with the
 * breed, and the details of the listing.
 */
import { View } from 'react-native';
import { ListingTileDetails } from '@/features/listing-tile/ListingTileDetails';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import type { LitterSummary } from './litterSummary';

/**
 * The image box keeps its 1.6 ratio and background without an image, so the text below stays in
 * place. An image of another shape is cropped to fill it, keeping the top edge. An empty breed
 * leaves no line.
 */
export const ChatPetContextLitterOverviewSummary = ({ summary }: { summary: LitterSummary }) => (
  <View testID="litter-overview-summary" className="gap-300">
    <View className="aspect-[1.6] w-full overflow-hidden rounded-[8px] bg-surface-secondary">
      {summary.imageUrl ? (
        <BaseImage
          source={{ uri: summary.imageUrl }}
          contentFit="cover"
          contentPosition="top"
          className="size-full"
        />
      ) : null}
    </View>
    <View>
      <TextH3PalmMedium role="heading" testID="litter-overview-summary-name">
        {summary.name}
      </TextH3PalmMedium>
      {summary.breed ? <TextPCaption className="text-content-secondary">{summary.breed}</TextPCaption> : null}
    </View>
    <ListingTileDetails details={summary.details} />
  </View>
);
