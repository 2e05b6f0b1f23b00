import { useState } from 'react';
import { View } from 'react-native';
import { Avatar } from '@/mobile-ui-library/avatar/Avatar';
import { AvatarBadge } from '@/mobile-ui-library/avatar/AvatarBadge';
import { AvatarFallback } from '@/mobile-ui-library/avatar/AvatarFallback';
import { AvatarImage } from '@/mobile-ui-library/avatar/AvatarImage';
import type { AvatarShape, AvatarSize } from '@/mobile-ui-library/avatar/avatarSizes';
import { Badge, inTheFlow } from '@/mobile-ui-library/Badge';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { NotFound } from '@/mobile-ui-library/NotFound';
import { Pagination } from '@/mobile-ui-library/pagination/Pagination';
import { SellerReviewScore } from '@/mobile-ui-library/SellerReviewScore';
import type { ColorName } from '@/mobile-ui-library/theme/theme';
import { Tooltip } from '@/mobile-ui-library/tooltip/Tooltip';
import { GallerySection } from './GallerySection';

const sizes: AvatarSize[] = ['xs', 's', 'm', 'l', 'xl'];
const shapes: AvatarShape[] = ['circle', 'square'];
const badges: [string, ColorName, ColorName][] = [
  ['Available', 'teal-100', 'teal-700'],
  ['Reserved', 'blue-100', 'blue-500'],
  ['Rehomed', 'grey-100', 'grey-500'],
  ['Last used', 'color-brand', 'color-surface-primary'],
];
const PICTURE =
  'data:image/svg+xml,%3Csvg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"%3E%3Cpath fill="%233dcc85" d="M0 0h4v3H0z"/%3E%3Ccircle cx="2" cy="1.5" r="1" fill="%23ffe500"/%3E%3C/svg%3E';

export const SmallPartsGallery = () => {
  const [page, setPage] = useState(4);
  return (
    <GallerySection title="Small parts">
      {shapes.map((shape) => (
        <View key={shape} className="flex-row flex-wrap items-end gap-200">
          {sizes.map((size) => (
            <Avatar key={size} size={size} shape={shape} alt="Hazel Combe">
              <AvatarFallback size={size} shape={shape}>
                HC
              </AvatarFallback>
              <AvatarBadge size={size} shape={shape} />
            </Avatar>
          ))}
          <Avatar size="l" shape={shape} alt="With a picture">
            <AvatarImage shape={shape} source={{ uri: PICTURE }} />
            <AvatarFallback size="l" shape={shape}>
              HC
            </AvatarFallback>
          </Avatar>
        </View>
      ))}
      <View className="flex-row flex-wrap gap-200">
        {badges.map(([status, bgColor, color]) => (
          <Badge key={status} status={status} bgColor={bgColor} color={color} containerStyle={inTheFlow} />
        ))}
      </View>
      <View className="flex-row items-center gap-300">
        <SellerReviewScore averageRating={3.5} />
        <Tooltip title="Reviews" description="Written by people who bought from this breeder." />
        <BaseLink text="A link" />
      </View>
      <View className="-mx-300 bg-surface-background py-300">
        <Pagination page={page} totalPages={10} onPageChange={setPage} />
      </View>
      <View className="flex-row gap-200">
        {[PICTURE, 'data:image/png,lost', ''].map((uri, index) => (
          <BaseImage
            key={uri}
            source={{ uri }}
            isVideoThumbnail={index === 2}
            style={{ width: 104, aspectRatio: 4 / 3, borderRadius: 8 }}
          />
        ))}
      </View>
      <View className="h-[240px]">
        <NotFound />
      </View>
    </GallerySection>
  );
};
