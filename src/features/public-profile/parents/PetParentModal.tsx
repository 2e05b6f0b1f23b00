import { View } from 'react-native';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { BottomModal } from '@/mobile-ui-library/base/BottomModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { usePetDay } from '@/shared-frontend/listings/usePetDay';
import { t } from '@/translations/i18n';
import { describePetParent } from './describePetParent';
import type { PublicPetParent } from './useUserProfilePetParents';

type Props = { item: PublicPetParent | null; onClose: () => void };

export const PetParentModal = ({ item, onClose }: Props) => {
  const today = usePetDay(item?.dateOfBirth);
  if (!item) return null;
  const { sex, breed, age, height } = describePetParent(item, today);
  const src = item.media?.[0]?.originalImage;
  const facts = { sex, age, height };
  return (
    <BottomModal visible noHeader onRequestClose={onClose}>
      <View className="gap-300">
        <Button
          iconOnly
          size="small"
          variant="ghost-primary"
          aria-label={t('common:close')}
          className="self-end"
          onPress={onClose}
        >
          {({ color }) => <BaseIcon name="Close" style={{ color, fontSize: 16 }} />}
        </Button>
        {src ? (
          <BaseImage
            source={{ uri: getOriginalImageUrl({ src, width: 600, height: 400 }) }}
            contentFit="cover"
            contentPosition="top"
            className="aspect-[1.51] w-full rounded-[8px]"
          />
        ) : null}
        <View>
          <TextH2PalmBig role="heading">{item.name}</TextH2PalmBig>
          <TextPStandard className="text-content-secondary">{breed}</TextPStandard>
        </View>
        <View className="flex-row gap-500">
          {Object.entries(facts).map(([name, value]) =>
            value ? (
              <View key={name}>
                <TextH6SemiBold>{value}</TextH6SemiBold>
                <TextPCaption className="text-content-secondary">
                  {t(`userProfile:parentsSection.parentModal.${name}`)}
                </TextPCaption>
              </View>
            ) : null,
          )}
        </View>
        {item.description ? <TextPStandard>{item.description}</TextPStandard> : null}
      </View>
    </BottomModal>
  );
};
