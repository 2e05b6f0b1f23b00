import { buyersAnswers } from '../../demo-data/buyersAnswers';
import { siteData } from '../../demo-data/siteData';
import type { Advert } from '../../world/records';
import { siteOf, type World } from '../../world/World';
import { postSystemMessage } from '../changesByMarketplace';
import { changePets, realPets } from '../petContext';
import type { Conversation } from '../records';
import type { Step } from './tellStory';

type Kind = [type: string, meta: Record<string, unknown>, text?: string];

/** One message of each kind that the marketplace posts by itself. */
export const everySystemMessage = (
  world: World,
  conversation: Conversation,
  advert: Advert,
  buyerId: string,
): Step[] => {
  const pets = realPets(advert);
  const call = { initiatorId: buyerId, receiverId: advert.sellerId };
  const { categories } = siteData[siteOf(world)].marketplace.buyerApplicationWizard;
  const isAskedFor = categories.includes(advert.listing.category ?? '');
  const kinds: Kind[] = [
    ...(isAskedFor ? [['BuyerApplicationSubmitted', buyersAnswers] as Kind] : []),
    ...(pets[0] ? [['PetContextSet', { PetName: pets[0].name }] as Kind] : []),
    ['CallMissed', { ...call, callStatus: 'Missed', callType: 'audio_call' }],
    ['CallConducted', { ...call, callStatus: 'Conducted', callType: 'default', duration: 754 }],
    ['ViewingRequest', {}, 'A viewing was asked for: Saturday at 3 pm.'],
    ['Announcement', {}, 'Meet before you decide, and keep your conversation here.'],
  ];
  const posts = kinds.map(
    ([type, meta, text], index): Step => [
      60 - index,
      () => postSystemMessage(world, conversation.id, type, meta, text),
    ],
  );
  const some = pets.slice(0, 2).map(({ id }) => id);
  return [
    [61, buyerId, isAskedFor ? 'Hello, I have answered your questions.' : 'Hello, is this still for sale?'],
    ...posts,
    ...(some.length ? [[50, () => changePets(world, conversation, advert, some)] as Step] : []),
  ];
};
