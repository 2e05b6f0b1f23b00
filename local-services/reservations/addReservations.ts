import { NegotiationInitiatedBy, NegotiationStatus, UserTypeEnum } from '@/shared-common/schema.generated';
import { conversationsOf } from '../chat-service/conversations';
import { type Step, tellStory } from '../chat-service/demo/tellStory';
import { openConversation } from '../chat-service/openConversation';
import { changePets, freePets } from '../chat-service/petContext';
import type { Conversation } from '../chat-service/records';
import { makeAccount } from '../demo-data/makeAccount';
import { phoneNumber } from '../demo-data/phoneNumbers';
import { siteData } from '../demo-data/siteData';
import { townsOf } from '../demo-data/towns';
import { uuidOf } from '../demo-data/uuidOf';
import type { Advert } from '../world/records';
import { day } from '../world/time';
import { nowIn, siteOf, type World } from '../world/World';
import { changeStatus } from './changeStatus';

const status = NegotiationStatus;
const { Buyer, Seller } = NegotiationInitiatedBy;

const idOf = (name: string) => uuidOf(`${name}@demo.example`);

const attributeOf = ({ listing }: Advert, name: string) =>
  listing.attributes?.find((attribute) => attribute?.key === name)?.value ?? '';

const isForSale = (advert: Advert) => attributeOf(advert, 'listingType').endsWith('forSale');
const ageOf = (world: World, advert: Advert) =>
  (nowIn(world) - Number(attributeOf(advert, 'dateOfBirth'))) / day;

type Move = [hoursAgo: number, to: NegotiationStatus, by?: NegotiationInitiatedBy | 'at a lower price'];
type Story = {
  opening: string;
  moves: Move[];
  petCount?: number /** Whether they must still stay with their mother. */;
  isYoung?: boolean;
};

const requested: Move = [90, status.Requested, Buyer];
const accepted: Move = [80, status.Accepted, 'at a lower price'];
const paidInFull: Move[] = [
  requested,
  accepted,
  [70, status.AwaitingPaymentConfirmation],
  [69, status.PaymentConfirmed],
];

/** How far the buyer has come with each of the breeder's litters. */
const withBreeder: Story[] = [
  { opening: 'We would love to take three. There is room for all of them here.', moves: [], petCount: 3 },
  { opening: 'Could we reserve this one?', moves: [[20, status.Requested, Buyer]] },
  {
    opening: 'It was lovely to meet you all on Sunday!',
    moves: [[22, status.Requested, Seller]],
  },
  {
    opening: 'We are sure: this is the one.',
    moves: [
      requested,
      accepted,
      [60, status.AwaitingDepositPaymentConfirmation],
      [59, status.DepositPaymentConfirmed],
    ],
  },
  { opening: 'The basket stands ready by the stove.', moves: paidInFull, isYoung: false },
  { opening: 'We can hardly wait until they are old enough.', moves: paidInFull, isYoung: true },
  {
    opening: 'We will be with you at ten.',
    moves: [...paidInFull, [66, status.Completed]],
    isYoung: false,
  },
  {
    opening: 'We had to think it over once more.',
    moves: [requested, [85, status.Withdrawn], [30, status.Requested, Buyer]],
  },
  { opening: 'Would you keep one for us?', moves: [requested, [84, status.SellerDeclined]] },
  {
    opening: 'Our landlord says no after all. We are so sorry.',
    moves: [...paidInFull, [50, status.Refunded]],
  },
];

/** And with somebody who can't take payments yet. */
const withNewBreeder: (Story & { category: string })[] = [
  {
    category: 'pets.dogs',
    opening: 'May we reserve?',
    moves: [[18, status.Requested, Buyer]],
  },
  {
    category: 'pets.dogs',
    opening: 'We would like to reserve, please.',
    moves: [
      requested,
      [78, status.AwaitingKycVerification, 'at a lower price'],
      [77, status.KycVerificationStarted],
    ],
  },
  {
    category: 'pets.dogs',
    opening: 'Is everything all right with the reservation?',
    moves: [
      requested,
      [76, status.AwaitingKycVerification, 'at a lower price'],
      [75, status.KycVerificationStarted],
      [74, status.KycVerificationSubmitted],
      [73, status.KycVerificationFailed],
    ],
  },
  { category: 'pets.rabbits', opening: 'Do they live outside?', moves: [] },
  { category: 'pets.horses', opening: 'Is she good in traffic?', moves: [] },
];

/** A little less than the advert asks for. */
const lowerPrice = ({ data }: Conversation) => {
  const amount = Math.round(((data.price?.value ?? 0) * 0.9) / 5000) * 5000;
  return { amount, depositAmount: Math.round((amount * 0.2) / 1000) * 1000 };
};

const tell = (world: World, advert: Advert, { opening, moves, petCount = 1 }: Story) => {
  const buyer = idOf('buyer');
  const free = freePets(advert).map(({ id }) => id);
  const conversation = openConversation(world, buyer, advert, free[0]);
  const petIds = free.slice(0, petCount);
  const choose: Step[] =
    petIds.length > 1 ? [[95, () => changePets(world, conversation, advert, petIds)]] : [];
  const steps = moves.map(([hoursAgo, to, how]): Step => {
    const metadata = how && how !== Buyer ? lowerPrice(conversation) : undefined;
    const initiatedBy = how === 'at a lower price' ? undefined : how;
    return [hoursAgo, () => changeStatus(world, conversation.id, to, { metadata, initiatedBy })];
  });
  tellStory(world, conversation, [[96, buyer, opening], ...choose, ...steps]);
};

const addNewBreeder = (world: World) => {
  const site = siteOf(world);
  const [town] = townsOf(site);
  if (!town) throw new Error(`${site} has no towns`);
  const account = makeAccount({
    email: 'newbreeder@demo.example',
    type: UserTypeEnum.Breeder,
    town,
    now: nowIn(world),
    phone: phoneNumber(site, 92),
  });
  world.accounts.set(account.user.id, account);
  return account.user.id;
};

/** Reservations in every state, so that they can be looked at from the first start on. */
export const addReservations = (world: World) => {
  if (!siteData[siteOf(world)].marketplace.petPayments.isEnabled) return;
  const [buyer, breeder] = [idOf('buyer'), idOf('breeder')];
  const spoken = new Set(conversationsOf(world, buyer).map(({ data }) => data.listing?.id));
  // The oldest adverts stand last in every list, where nobody misses them.
  const free = [...world.adverts.values()]
    .filter((advert) => !spoken.has(advert.listing.id) && isForSale(advert))
    .reverse();
  const take = (fits: (advert: Advert) => boolean) => {
    const index = free.findIndex(fits);
    const [found] = index < 0 ? [] : free.splice(index, 1);
    if (!found) throw new Error(`${world.site} has too few adverts for its reservations`);
    return found;
  };

  // The rarest first: those with many pets, or with young ones.
  const order = [...withBreeder].sort(
    (a, b) =>
      Number(b.isYoung !== undefined) - Number(a.isYoung !== undefined) ||
      (b.petCount ?? 1) - (a.petCount ?? 1),
  );
  for (const story of order) {
    const advert = take(
      (held) =>
        held.sellerId === breeder &&
        held.pets[0]?.name !== 'DefaultPet' &&
        freePets(held).length >= (story.petCount ?? 1) &&
        (story.isYoung === undefined || story.isYoung === ageOf(world, held) < 50),
    );
    tell(world, advert, story);
  }
  const newBreeder = addNewBreeder(world);
  for (const { category, ...story } of withNewBreeder) {
    const advert = take(
      (held) =>
        held.sellerId !== breeder &&
        held.listing.category === category &&
        (category !== 'pets.dogs' || held.pets[0]?.name !== 'DefaultPet'),
    );
    advert.sellerId = newBreeder;
    if (category === 'pets.horses') setPrice(advert, 4000);
    tell(world, advert, story);
  }
};

/** More than a card may pay. */
const setPrice = ({ listing, pets }: Advert, amount: number) => {
  if (listing.generalInformation?.price) listing.generalInformation.price.amount = amount;
  for (const { price } of pets) if (price) price.amount = amount;
};
