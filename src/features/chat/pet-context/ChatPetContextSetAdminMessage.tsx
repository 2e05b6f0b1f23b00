/*
 * Renders the system message that opens a conversation about a pet, worded for whichever side is
 * reading. The hook works out the side and the names, and both sides share the second sentence, in
 * which the pet's name can be set in bold.
 */
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import type { SystemMessageProps } from '../system-messages/SystemMessageProps';
import { PetContextCard } from './PetContextCard';
import { useChatPetContextSetMessage } from './usePetContextMessages';

/** A buyer's introduction. */
export const ChatPetContextSetAdminMessage = (props: SystemMessageProps) => {
  // The member is the other side: the seller reads it as the buyer's name, the buyer as the
  // seller's.
  const { isSeller, member, petName } = useChatPetContextSetMessage(props);
  return (
    <PetContextCard testID="pet-context-message-admin-view">
      <TextPStandard className="text-content-secondary">
        {isSeller
          ? t('chat:petContext.message.seller.headerText', { buyerName: member, petName })
          : t('chat:petContext.message.buyer.headerText', { sellerName: member })}
      </TextPStandard>
      <TextPStandard className="text-content-secondary">
        <RichText
          i18nKey="chat:petContext.message.interestedIn"
          values={{ petName }}
          components={{ b: TextH6SemiBold }}
        />
      </TextPStandard>
    </PetContextCard>
  );
};
