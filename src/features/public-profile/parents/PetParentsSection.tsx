import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Carousel } from '@/mobile-ui-library/carousel/Carousel';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { spacing } from '@/mobile-ui-library/theme/spacing';
import { t } from '@/translations/i18n';
import { PetParentCard } from './PetParentCard';
import { PetParentModal } from './PetParentModal';
import { usePetParentModal } from './usePetParentModal';
import { useUserProfilePetParents } from './useUserProfilePetParents';

/** The mothers and fathers of a breeder's litters, fresh at every return to the page. */
export const PetParentsSection = ({ userId }: { userId: string }) => {
  const { width } = useWindowDimensions();
  const { items, start, hasNextPage, loadNextPage, resetAndRefetch } = useUserProfilePetParents(userId);
  const { selectedItem, showPetParentModal, hidePetParentModal } = usePetParentModal();
  const refresh = useEffectEvent(resetAndRefetch);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);
  if (!items.length) return null;
  return (
    <View className="gap-300 border-border-secondary border-t py-400">
      <View className="gap-50 px-300">
        <TextH3PalmMedium role="heading">{t('userProfile:parentsSection.title')}</TextH3PalmMedium>
        <TextPStandard className="text-content-secondary">
          {t('userProfile:parentsSection.subtitle')}
        </TextPStandard>
      </View>
      <Carousel
        key={start}
        data={items}
        width={width}
        itemSize={width - 2 * spacing['spacing-300']}
        isDimmed={false}
        onSnapToItem={(index) => {
          if (index === items.length - 1 && hasNextPage) loadNextPage();
        }}
        renderItem={({ item }) => {
          const { id: _id, media, ...parent } = item;
          return (
            <View className={items.length > 1 ? '-mr-200 pl-300' : 'px-300'}>
              <PetParentCard
                {...parent}
                imageUrl={media?.[0]?.originalImage}
                onViewMore={() => showPetParentModal(item)}
              />
            </View>
          );
        }}
      />
      <PetParentModal item={selectedItem} onClose={hidePetParentModal} />
    </View>
  );
};
