import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import type { ChannelSnapshot, ChatMessage } from '@/shared-frontend/chat/ChannelSnapshot';
import { getChannelMember } from '@/shared-frontend/chat/channelMembers';
import { findMessageMetaValueByKey } from '@/shared-frontend/chat/messageKinds';
import { getGenderIconName } from '@/shared-frontend/listings/getGenderIconName';
import type { Translate } from '@/translations/i18n';
import { getFormattedGenderLabels } from './genderSummary';

type Options = { channel: ChannelSnapshot; currentUserId?: string; message: ChatMessage };

const readText = (message: ChatMessage, key: string) => {
  const value = findMessageMetaValueByKey(message, key);
  return value === undefined ? undefined : String(value);
};

/** The marketplace writes numbers, though texts pass for them too. */
const readNumber = (message: ChatMessage, key: string) => {
  const value = readText(message, key);
  return value === undefined ? undefined : Number(value);
};

/** A buyer has introduced themselves about a pet. */
export const useChatPetContextSetMessage = ({ channel, currentUserId, message }: Options) => {
  const isSeller = channel.data?.listing?.userId === currentUserId;
  return {
    isSeller,
    isBuyer: !isSeller,
    member: getChannelMember(channel, { userID: currentUserId })?.user?.name ?? '',
    petName: readText(message, 'PetName'),
  };
};

type Change = { numberOfPets?: number; previousNumberOfPets?: number };

const getHeaderTextKey = (isSeller: boolean, { numberOfPets = 0, previousNumberOfPets = 0 }: Change) => {
  const role = `chat:petContext.changed.message.${isSeller ? 'seller' : 'buyer'}`;
  if (numberOfPets === 1) return `${role}.singlePet.headerText`;
  if (numberOfPets < 1) return `${role}.headerText`;
  if (previousNumberOfPets > 1) return `${role}.multiToMultiPet.headerText`;
  return `${role}.${previousNumberOfPets === 1 ? 'singleToMultiPet' : 'multiPet'}.headerText`;
};

/** The conversation has turned to other pets of the litter. */
export const useChatPetContextChangedMessage = ({
  translate,
  ...options
}: Options & { translate: Translate }) => {
  const { message } = options;
  const about = useChatPetContextSetMessage(options);
  const petGender = readText(message, 'PetGender');
  const numberOfPets = readNumber(message, 'NumberOfPets');
  const previousNumberOfPets = readNumber(message, 'PreviousNumberOfPets');
  const labels = getFormattedGenderLabels(petGender?.split('.').slice(0, -2).join('.'));
  const inWords = (key: string) => (key ? translate(key) : undefined);

  return {
    ...about,
    petGender,
    petImage: readText(message, 'ProfileImage'),
    listingTitle: readText(message, 'ListingTitle'),
    numberOfPets,
    previousNumberOfPets,
    isMultiPet: numberOfPets !== undefined && numberOfPets > 1,
    isNewSinglePet: numberOfPets === 1,
    isFromSinglePet: previousNumberOfPets === 1,
    genderIconName: getGenderIconName(petGender),
    formattedGender: inWords(makeAttributeOptionKey(petGender)),
    numberOfMales: readNumber(message, 'NumberOfMales') ?? 0,
    numberOfFemales: readNumber(message, 'NumberOfFemales') ?? 0,
    formattedMaleGender: inWords(labels.formattedMaleGender),
    formattedFemaleGender: inWords(labels.formattedFemaleGender),
    headerTextKey: getHeaderTextKey(about.isSeller, { numberOfPets, previousNumberOfPets }),
  };
};
