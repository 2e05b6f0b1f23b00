import { useState } from 'react';
import { View } from 'react-native';
import { Badge } from '@/mobile-ui-library/Badge';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { IconText } from '@/mobile-ui-library/IconText';
import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { usePetDay } from '@/shared-frontend/listings/usePetDay';
import { t } from '@/translations/i18n';
import { describePetParent } from './describePetParent';
import type { PublicPetParent } from './useUserProfilePetParents';

const MAX_LINES = 4;
const LINE_HEIGHT = 20;

type Props = Omit<PublicPetParent, 'id' | 'media' | 'status' | 'categoryKey' | '__typename'> & {
  imageUrl?: string | null;
  onViewMore: () => void;
};

export const PetParentCard = ({ name, description, imageUrl, onViewMore, ...facts }: Props) => {
  // Browsers don't count lines, so the height tells.
  const [lines, setLines] = useState(0);
  const { icon, sex, breed, height, weight, age } = describePetParent(facts, usePetDay(facts.dateOfBirth));
  return (
    <TouchableOpacity
      role="button"
      aria-label={name ?? undefined}
      className="overflow-hidden rounded-[8px] border border-border-secondary"
      onPress={onViewMore}
    >
      <View>
        {imageUrl ? (
          <BaseImage
            source={{ uri: getOriginalImageUrl({ src: imageUrl, width: 600, height: 400 }) }}
            contentFit="cover"
            contentPosition="top"
            className="aspect-4/3 w-full"
          />
        ) : (
          <View className="aspect-4/3 w-full bg-surface-secondary" />
        )}
        {breed ? <Badge status={breed} bgColor="color-brand" color="color-surface-primary" /> : null}
      </View>
      <View className="gap-200 p-300">
        <TextH4Small numberOfLines={1}>{name}</TextH4Small>
        <IconText icon={icon} iconSize={20} className="gap-100">
          <TextPStandard className="shrink text-content-secondary">
            {[sex, height, weight, age].filter(Boolean).join(' · ')}
          </TextPStandard>
        </IconText>
        {description ? (
          <View>
            <TextPStandard
              numberOfLines={MAX_LINES}
              className="text-content-secondary"
              onLayout={({ nativeEvent }) => setLines(Math.round(nativeEvent.layout.height / LINE_HEIGHT))}
            >
              {description}
            </TextPStandard>
            {lines >= MAX_LINES && (
              <TextH6SemiBold className="mt-50 text-action-primary">
                {t('userProfile:parentsSection.parentCard.viewMore')}
              </TextH6SemiBold>
            )}
          </View>
        ) : null}
      </View>
    </TouchableOpacity>
  );
};
