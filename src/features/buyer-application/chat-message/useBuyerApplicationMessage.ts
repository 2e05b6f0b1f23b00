/*
 * Turns the answers kept in a chat message into questionnaire rows that can be shown, and tells
 * which side of the sale is looking. `readPairs` reads question and answer pairs from the message,
 * and `getTranslatableQuestionnaire` matches them with the questions of the listing's category.
 * The hook then translates the resulting keys with `t`, while typed answers pass through
 * untranslated.
 */
import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { makeSingularCategoryKey } from '@/shared-common/keys/makeCategoryKey';
import type { ChannelSnapshot, ChatMessageKind } from '@/shared-frontend/chat/ChannelSnapshot';
import { getChannelMember } from '@/shared-frontend/chat/channelMembers';
import { getChannelPet } from '@/shared-frontend/chat/channelSubject';
import type { Translate } from '@/translations/i18n';
import { getTranslatableQuestionnaire } from '../questionnaire/getTranslatableQuestionnaire';

export type ApplicationChannel = Pick<ChannelSnapshot, 'data'> & {
  state: Pick<ChannelSnapshot['state'], 'members'>;
};

type Subject = { category?: string | null; breed?: string | null; petName?: string | null };

/** What the texts of the answers may name. */
export const makeBuyerApplicationI18nValues = (t: Translate, { category, breed, petName }: Subject) => ({
  pet: category ? t(makeSingularCategoryKey(category)).toLowerCase() : '',
  breedName: breed ? t(makeAttributeOptionKey(breed)) : '',
  petName: petName ?? '',
});

/** Answers without a value say nothing. */
const readPairs = ({ sorted_metaarray = [] }: ChatMessageKind) =>
  sorted_metaarray.flatMap(({ key, value }) => {
    // A single value and a list are read alike, and of a list the first entry counts: `['a', 'b']`
    // gives `'a'`. An empty list gives undefined and the pair is dropped, while `false` stays as
    // `'false'`.
    const [answer] = [value].flat();
    return answer == null ? [] : [{ question: key, answer: String(answer) }];
  });

type Options = {
  channel: ApplicationChannel;
  currentUserId?: string;
  message: ChatMessageKind;
  t: Translate;
};

export const useBuyerApplicationMessage = ({ channel, currentUserId, message, t }: Options) => {
  const { listing } = channel.data ?? {};
  // Without the check on `currentUserId`, a missing user and a missing listing would both be
  // undefined, match, and make the viewer a seller. As it stands, an unknown user counts as the
  // buyer.
  const isSeller = !!currentUserId && listing?.userId === currentUserId;
  const values = makeBuyerApplicationI18nValues(t, {
    ...listing,
    petName: getChannelPet(channel.data)?.name,
  });
  return {
    isSeller,
    isBuyer: !isSeller,
    member: getChannelMember(channel, { userID: currentUserId })?.user?.name ?? '',
    questionnaire: getTranslatableQuestionnaire(readPairs(message), listing?.category).map(
      ({ key, question, answer, freeText }) => ({
        key,
        question: t(question),
        answer: freeText ? answer : t(answer, values),
      }),
    ),
  };
};
