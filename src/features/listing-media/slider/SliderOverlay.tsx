import type { ReactNode } from 'react';
import type { SellerStanding } from '@/shared-frontend/users/sellerStanding';
import { SliderArrows } from '../SliderArrows';
import { MediaCounterSlider } from './MediaCounterSlider';
import { SliderControl } from './SliderControl';

export type SliderControls = {
  activeIndex: number;
  snapToPreviousImage: () => void;
  snapToNextImage: () => void;
  hasMultipleItems: boolean;
};

type Props = SliderControls & {
  imagesCount: number;
  onMediaPress: () => void;
  user?: SellerStanding;
  shouldShowBoost?: boolean;
  shouldShowExpandButton?: boolean;
  renderControls?: (controls: SliderControls) => ReactNode;
};

/** What lies over the slides: the caller's own, a listing's, or the plain minimum. */
export const SliderOverlay = ({
  activeIndex,
  snapToPreviousImage,
  snapToNextImage,
  hasMultipleItems,
  renderControls,
  ...listing
}: Props) => {
  const controls = { activeIndex, snapToPreviousImage, snapToNextImage, hasMultipleItems };
  if (renderControls) return renderControls(controls);
  if (listing.shouldShowBoost || listing.user) return <SliderControl {...controls} {...listing} />;
  if (!hasMultipleItems) return null;
  return (
    <>
      <MediaCounterSlider current={activeIndex} total={listing.imagesCount} />
      <SliderArrows {...controls} />
    </>
  );
};
