import { Pressable, View } from 'react-native';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import type { OwnPetParent } from '../petParentParams';
import { describeDetails, getBreedName } from './petParentFormats';

type Props = {
  petParent: OwnPetParent;
  isActionsVisible: boolean;
  onPress: () => void;
  onEditPress: () => void;
  onDeletePress: () => void;
};

export const PetParentsListItem = ({ petParent, isActionsVisible, onPress, ...actions }: Props) => {
  const src = petParent.media?.[0]?.originalImage;
  const details = describeDetails(petParent);
  return (
    <View className="min-h-[56px] flex-row items-center gap-200 border-border-secondary border-t">
      <Pressable
        role="button"
        aria-expanded={isActionsVisible}
        className="min-h-[56px] flex-1 flex-row items-center gap-250"
        onPress={onPress}
      >
        <BaseImage
          className="size-[40px] rounded-[8px] border border-border-secondary"
          contentFit="cover"
          source={{ uri: getOriginalImageUrl({ src, width: 80 }) ?? undefined }}
        />
        <View className="flex-1">
          <TextH6SemiBold numberOfLines={1}>{petParent.name}</TextH6SemiBold>
          {details ? (
            <TextPCaption numberOfLines={1} className="text-content-secondary">
              {details}
            </TextPCaption>
          ) : null}
        </View>
        <TextPCaption numberOfLines={1} className="shrink-0 text-content-secondary">
          {getBreedName(petParent)}
        </TextPCaption>
      </Pressable>
      {isActionsVisible && (
        <View className="flex-row">
          <TouchableOpacity
            role="button"
            aria-label={`${t('common:edit')}: ${petParent.name}`}
            testID="pet-parent-item-edit-button"
            className="h-[40px] w-[32px] items-center justify-center"
            onPress={actions.onEditPress}
          >
            <BaseIcon name="Edit" style={{ fontSize: 20, color: colors['color-action-primary'] }} />
          </TouchableOpacity>
          <TouchableOpacity
            role="button"
            aria-label={t('myAccount:profile.tabs.parents.deleteModal.title', { name: petParent.name })}
            testID="pet-parent-item-delete-button"
            className="h-[40px] w-[32px] items-center justify-center"
            onPress={actions.onDeletePress}
          >
            <BaseIcon name="Trash" style={{ fontSize: 20, color: colors['color-error-dark'] }} />
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
};
