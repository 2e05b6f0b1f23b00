import type { ChatChannelCustomData } from '@/shared-common/ChatChannelCustomData';
import { SiteName } from '@/shared-common/enums/SiteName';
import { ListingStatus, NegotiationInitiatedBy, NegotiationStatus } from '@/shared-common/schema.generated';
import { siteData } from '../../demo-data/siteData';
import { uuidOf } from '../../demo-data/uuidOf';
import { changeStatus } from '../../reservations/changeStatus';
import type { Advert } from '../../world/records';
import { siteOf, type World } from '../../world/World';
import { changePets, freePets } from '../petContext';
import type { Conversation } from '../records';
import { film, photos, vaccinationCard } from './attachments';
import { everySystemMessage } from './everySystemMessage';
import { longTalk, longTalkAboutHorse } from './lines';
import { addOddSellers } from './oddSellers';
import type { Step } from './tellStory';

type Story = {
  /** An advert, or the person to whom one writes. */
  about: Advert | string;
  by: string;
  petId?: string;
  steps: (conversation: Conversation) => Step[];
  unread?: { by: string; count: number };
  data?: (held: ChatChannelCustomData) => ChatChannelCustomData;
  blocks?: string;
};

const idOf = (name: string) => uuidOf(`${name}@demo.example`);

/** The breeder's adverts, litters first; on a site without breeders, other people's. */
const advertsFor = (world: World, breeder: string) => {
  const rank = ({ sellerId, pets }: Advert) => (sellerId === breeder ? 100 : 0) + pets.length;
  return [...world.adverts.values()].sort((a, b) => rank(b) - rank(a));
};

/** As many messages as it takes to scroll far back. */
const LONG = 128;

const longStory = (world: World, buyer: string, seller: string): Step[] => {
  const isAboutHorse = siteOf(world) === SiteName.Olvane;
  const talk = isAboutHorse ? longTalkAboutHorse : longTalk;
  return [
    ...Array.from(
      { length: LONG },
      (_, index): Step => [800 - index * 6, index % 2 ? seller : buyer, talk[index % talk.length] ?? ''],
    ),
    [40, seller, 'From this morning:', photos(3, isAboutHorse ? 'horse' : 'dog')],
    ...(isAboutHorse
      ? []
      : ([
          [39, buyer, 'They have grown so much!'],
          [30, seller, 'And a little film.', [film]],
        ] as Step[])),
    [29, seller, 'The card for your vet:', [vaccinationCard(world)]],
    [
      28,
      buyer,
      'Thank you! Do you know https://www.brindlewick.example/ and https://puppies.example/first-week ?',
    ],
  ];
};

const withStatus =
  (status: ListingStatus) =>
  ({ listing, ...data }: ChatChannelCustomData): ChatChannelCustomData => ({
    ...data,
    listing: listing && { ...listing, status },
  });

export const makeStories = (world: World): Story[] => {
  const [buyer, breeder, member, rescue] = ['buyer', 'breeder', 'member', 'rescue'].map(idOf) as [
    string,
    string,
    string,
    string,
  ];
  const odd = addOddSellers(world);
  const { isEnabled: hasPayments } = siteData[siteOf(world)].marketplace.petPayments;
  const adverts = advertsFor(world, breeder);
  const advert = (index: number): Advert => {
    const found = adverts[index];
    if (!found) throw new Error(`${world.site} has too few adverts for its conversations`);
    return found;
  };
  const firstPet = ({ pets }: Advert) => pets[0]?.id;
  const reservation = ({ id }: Conversation): Step[] => [
    [
      49,
      () =>
        changeStatus(world, id, NegotiationStatus.Requested, { initiatedBy: NegotiationInitiatedBy.Buyer }),
    ],
    [
      25,
      () =>
        changeStatus(world, id, NegotiationStatus.Accepted, {
          metadata: { amount: 85_000, depositAmount: 20_000 },
        }),
    ],
  ];
  const [litter, single, bargain, long, kinds] = [0, 1, 2, 3, 4].map(advert) as [
    Advert,
    Advert,
    Advert,
    Advert,
    Advert,
  ];
  const pair = freePets(litter)
    .slice(0, 2)
    .map(({ id }) => id);
  const short = (index: number, hoursAgo: number, question: string, answer: string): Story => ({
    about: advert(index),
    by: buyer,
    steps: () => [
      [hoursAgo, buyer, question],
      [hoursAgo - 1, advert(index).sellerId, answer],
    ],
  });

  return [
    {
      about: single,
      by: buyer,
      petId: firstPet(single),
      unread: { by: buyer, count: 2 },
      steps: () => [
        [5, buyer, 'Hello! Is this one still looking for a home?'],
        [2, single.sellerId, 'Good afternoon! Yes, and for a very good one.'],
        [1.9, single.sellerId, 'Would you like to come and meet?'],
      ],
    },
    {
      about: litter,
      by: buyer,
      unread: { by: buyer, count: 1 },
      steps: (conversation) => [
        [27, buyer, 'We would love to take two, so that nobody is lonely.'],
        ...(pair.length > 1 ? [[26, () => changePets(world, conversation, litter, pair)] as Step] : []),
        [3, litter.sellerId, 'A good thought. These two share a basket already.'],
      ],
    },
    {
      about: bargain,
      by: buyer,
      petId: firstPet(bargain),
      steps: (conversation) => [
        [50, buyer, 'We have talked it over at home: we are sure.'],
        ...(hasPayments ? reservation(conversation) : []),
        [24, bargain.sellerId, 'Wonderful! I look forward to it.'],
      ],
    },
    { about: long, by: buyer, steps: () => longStory(world, buyer, long.sellerId) },
    {
      about: rescue,
      by: buyer,
      unread: { by: buyer, count: 1 },
      steps: () => [
        [31, buyer, 'Do you have older animals that would like a quiet home?'],
        [4, rescue, 'We do! Two are waiting for exactly that. Shall I send you their stories?'],
      ],
    },
    {
      about: kinds,
      by: buyer,
      steps: (conversation) => everySystemMessage(world, conversation, kinds, buyer),
    },
    {
      ...short(5, 200, 'Could you send a photo from the side?', 'I will, as soon as the rain stops.'),
      data: withStatus(ListingStatus.Blocked),
    },
    {
      ...short(6, 260, 'Is there a waiting list?', 'This was the last one for this year, sorry!'),
      data: withStatus(ListingStatus.Expired),
    },
    {
      ...short(7, 300, 'How far is it from the station?', 'Twenty minutes on foot.'),
      data: (held) => ({ ...held, frozen: true }),
    },
    {
      ...short(8, 340, 'What is the lowest price?', 'Pay today and outside of the app, then we can talk.'),
      blocks: advert(8).sellerId,
    },
    {
      about: odd.plain,
      by: buyer,
      steps: () => [
        [98, buyer, 'Is the travel crate still to be had?'],
        [97, odd.plain, 'It is. Come by any evening.'],
      ],
    },
    {
      about: odd.long,
      by: buyer,
      steps: () => [
        [120, buyer, 'What is your club called?'],
        [
          119,
          odd.long,
          'Donaudampfschifffahrtselektrizitätenhauptbetriebswerk. We had a bet that you would ask!',
        ],
      ],
    },
    {
      about: single,
      by: member,
      unread: { by: single.sellerId, count: 2 },
      steps: () => [
        [7, member, 'Good morning! I saw your advert as soon as it was out.'],
        [6.9, member, 'May I ring you this evening?'],
      ],
    },
    {
      about: litter,
      by: member,
      steps: () => [
        [75, member, 'Are they used to cats?'],
        [74, litter.sellerId, 'The cat thinks she is their mother.'],
      ],
    },
  ];
};
