/*
 * Turns one chat message into the card to draw, or into null. The message's custom type is first
 * checked against the known statuses. Requests and acceptances then go to their own components,
 * and other statuses are drawn by StatusMessage from their entry in messageLooks.
 */
import { NegotiationStatus } from '@/shared-common/schema.generated';
import type { NegotiationViewModel } from '../model/useNegotiation';
import type { NegotiationMessageI18n } from './makeNegotiationMessageI18n';
import { messageLooks } from './messageLooks';
import type { PetContext } from './PetContext';
import { StatusMessage } from './StatusMessage';
import { StreamChatNegotiationAcceptedMessage } from './StreamChatNegotiationAcceptedMessage';
import { StreamChatNegotiationRequestedMessage } from './StreamChatNegotiationRequestedMessage';
import type { NegotiationMessageModel } from './useNegotiationMessage';

export const getPetContext = ({ numberOfPets, petName }: NegotiationMessageModel): PetContext => {
  // The count comes first, so a message about several pets is multiPet even if it names one.
  if (numberOfPets > 1) return 'multiPet';
  return petName ? 'singlePet' : 'litter';
};

const isStatus = (type?: string): type is NegotiationStatus =>
  Object.values<string | undefined>(NegotiationStatus).includes(type);

/** What a message draws, or nothing for a status that isn't shown. */
export const getMessage = (
  message: NegotiationMessageModel,
  view: NegotiationViewModel,
  i18n: NegotiationMessageI18n,
) => {
  const { customType } = message;
  if (!isStatus(customType)) return null;
  const props = { ...view, message };
  if (customType === NegotiationStatus.Requested)
    return <StreamChatNegotiationRequestedMessage {...props} translations={i18n.Requested} />;
  // The empty entry lets the cards read their keys without a check when a status has no
  // translations.
  const translations = i18n[customType] ?? {};
  if (customType === NegotiationStatus.Accepted)
    return <StreamChatNegotiationAcceptedMessage {...props} translations={translations} />;
  const look = messageLooks[customType];
  return look ? <StatusMessage {...props} translations={translations} look={look} /> : null;
};
