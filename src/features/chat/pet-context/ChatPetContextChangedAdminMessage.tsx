/*
 * Renders a system message as a card: a sentence on top, then the avatar beside a name or a number
 * of pets, and a line about their sex. Everything shown is worked out by the hook; the component
 * only chooses between the forms for one pet and for several.
 */
import { View } from 'react-native';
import { GenderIcon } from '@/features/listing-tile/GenderIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import { ChatAvatar } from '../ChatAvatar';
import type { SystemMessageProps } from '../system-messages/SystemMessageProps';
import { PetContextCard } from './PetContextCard';
import { StreamChatChannelGenderSummary } from './StreamChatChannelGenderSummary';
import { useChatPetContextChangedMessage } from './usePetContextMessages';

/** Tells both sides that the conversation is about other pets now. */
export const ChatPetContextChangedAdminMessage = (props: SystemMessageProps) => {
  // The hook gets the translate function from here, while the header comes back as a key that is
  // translated below.
  const change = useChatPetContextChangedMessage({ ...props, translate: t });
  // For 3 pets, 2 male and 1 female, the card shows the number 3 and the summary by sex. If
  // neither sex is counted, it falls through to the single line, which needs both an icon and a
  // text. The defaults apply only to undefined values.
  const { petName = '', petImage, numberOfPets, isMultiPet, numberOfMales, numberOfFemales } = change;
  return (
    <PetContextCard testID="pet-context-changed-message-admin-view">
      <TextPStandard className="text-content-secondary">
        {t(change.headerTextKey, { buyerName: change.member })}
      </TextPStandard>
      <View className="flex-row items-center gap-250">
        <ChatAvatar name={petName} image={petImage} size="m" shape="square" />
        <View className="flex-1">
          <TextH6SemiBold>
            {isMultiPet ? t('chat:petContext.changed.message.nPets', { count: numberOfPets }) : petName}
          </TextH6SemiBold>
          {isMultiPet && numberOfMales + numberOfFemales > 0 ? (
            <StreamChatChannelGenderSummary {...change} />
          ) : (
            change.genderIconName &&
            change.formattedGender && (
              <View className="flex-row items-center">
                <GenderIcon icon={change.genderIconName} />
                <TextPCaption className="text-content-secondary">{change.formattedGender}</TextPCaption>
              </View>
            )
          )}
        </View>
      </View>
    </PetContextCard>
  );
};
