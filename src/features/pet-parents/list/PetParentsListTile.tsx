import { View } from 'react-native';
import { PressableCard } from '@/features/listing-tile/PressableCard';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { ParentType } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import type { OwnPetParent } from '../petParentParams';
import { describeBreedAndDetails } from './petParentFormats';

type Props = { petParent: OwnPetParent; onEditPress: () => void; onDeletePress: () => void };

export const PetParentsListTile = ({ petParent, onEditPress, onDeletePress }: Props) => {
  const src = petParent.media?.[0]?.originalImage;
  return (
    <View className="flex-1">
      <PressableCard
        role="button"
        aria-label={`${t('common:edit')}: ${petParent.name}`}
        className="flex-1 overflow-hidden rounded-[8px] bg-surface-primary"
        onPress={onEditPress}
      >
        <BaseImage
          contentFit="cover"
          source={{ uri: getOriginalImageUrl({ src, width: 480 }) ?? undefined }}
          style={{ width: '100%', aspectRatio: 382 / 255 }}
        />
        <View className="gap-100 p-250">
          <View className="flex-row items-center gap-100 pr-400">
            <BaseIcon name={petParent.parentType === ParentType.Mother ? 'Female' : 'Male'} />
            <TextH5SemiBold numberOfLines={1} className="flex-1">
              {petParent.name}
            </TextH5SemiBold>
          </View>
          <TextPStandard numberOfLines={2} className="text-content-secondary">
            {describeBreedAndDetails(petParent)}
          </TextPStandard>
        </View>
      </PressableCard>
      {/* Beside the card, not in it: a button can't hold another one. */}
      <View className="absolute inset-x-0 top-0" pointerEvents="box-none">
        <View pointerEvents="none" style={{ width: '100%', aspectRatio: 382 / 255 }} />
        <TouchableOpacity
          role="button"
          aria-label={t('myAccount:profile.tabs.parents.deleteModal.title', { name: petParent.name })}
          testID="pet-parent-tile-delete-button"
          className="size-[40px] items-center justify-center self-end pt-100"
          onPress={onDeletePress}
        >
          <BaseIcon name="Trash" style={{ fontSize: 20, color: colors['color-error-dark'] }} />
        </TouchableOpacity>
      </View>
    </View>
  );
};
