import type { ChatChannelCustomData, ChatChannelPet } from '@/shared-common/ChatChannelCustomData';
import { type Pet, PetStatus } from '@/shared-common/schema.generated';
import type { Advert } from '../world/records';
import type { World } from '../world/World';
import { postSystemMessage, updateChannelData } from './changesByMarketplace';
import type { Conversation } from './records';

type Listing = NonNullable<ChatChannelCustomData['listing']>;

const inCents = (price?: { amount?: number | null; currency?: string | null } | null) =>
  price?.amount == null
    ? undefined
    : { value: Math.round(price.amount * 100), currency: price.currency ?? undefined };

const attributeOf = ({ listing }: Advert, name: string) =>
  listing.attributes?.find((attribute) => attribute?.key === name)?.value ?? undefined;

const numberOf = (advert: Advert, name: string) => {
  const value = attributeOf(advert, name);
  return value === undefined ? undefined : Number(value);
};

/** An advert as its conversations carry it. */
export const listingData = (advert: Advert): Listing => {
  const { id, slug, status, category, generalInformation, locationV3 } = advert.listing;
  const born = numberOf(advert, 'dateOfBirth');
  return {
    id,
    slug: slug ?? '',
    title: generalInformation?.title ?? '',
    userId: advert.sellerId,
    status: status ?? undefined,
    category: category ?? undefined,
    type: attributeOf(advert, 'listingType'),
    breed: attributeOf(advert, 'breed'),
    dateOfBirth: born ? new Date(born).toISOString() : undefined,
    price: inCents(generalInformation?.price),
    hidePrice: Boolean(generalInformation?.hidePrice),
    numberOfMales: numberOf(advert, 'numberOfMales'),
    numberOfFemales: numberOf(advert, 'numberOfFemales'),
    city: locationV3?.postalTown ?? undefined,
  };
};

const petData = ({ id, name, gender, price, depositAmount }: Pet): ChatChannelPet => ({
  id,
  name: name ?? undefined,
  gender: gender ?? undefined,
  price: inCents(price),
  depositAmount:
    depositAmount == null ? undefined : { value: depositAmount, currency: price?.currency ?? undefined },
});

/** Without the placeholder of adverts that aren't about pets. */
export const realPets = ({ pets }: Advert) => pets.filter(({ name }) => name !== 'DefaultPet');

/** Those that somebody may still ask for. */
export const freePets = (advert: Advert) =>
  realPets(advert).filter(({ status }) => status === PetStatus.Available);

/** What a conversation says of itself when it is about these pets of an advert, or about the whole of it. */
export const subjectOf = (advert: Advert, petIds: readonly string[]) => {
  const chosen = realPets(advert).filter(({ id }) => petIds.includes(id));
  const pets = chosen.map(petData);
  const [only] = chosen.length === 1 ? chosen : [];
  const prices = pets.flatMap(({ price }) => price ?? []);
  return {
    name: only?.name ?? advert.listing.generalInformation?.title ?? undefined,
    image: only?.media?.images?.[0]?.url ?? advert.listing.profileImage?.originalImage ?? undefined,
    pet: pets.length === 1 ? pets[0] : undefined,
    pets,
    price: prices.length
      ? { value: prices.reduce((sum, { value }) => sum + value, 0), currency: prices[0]?.currency }
      : inCents(advert.listing.generalInformation?.price),
  };
};

const countOf = (pets: readonly ChatChannelPet[], sex: string) =>
  pets.filter(({ gender }) => gender?.endsWith(`.${sex}`)).length;

/** Makes other pets of the litter the subject, and says so in the conversation. */
export const changePets = (
  world: World,
  { id, data }: Conversation,
  advert: Advert,
  petIds: readonly string[],
) => {
  const subject = subjectOf(advert, petIds);
  const { pets, image } = subject;
  const before = data.pets?.length || (data.pet ? 1 : 0);
  updateChannelData(world, id, subject);
  postSystemMessage(world, id, 'PetContextChanged', {
    PetName: pets[0]?.name,
    PetGender: pets[0]?.gender,
    NumberOfPets: pets.length,
    PreviousNumberOfPets: before,
    NumberOfMales: countOf(pets, 'male'),
    NumberOfFemales: countOf(pets, 'female'),
    ListingTitle: data.listing?.title,
    ProfileImage: image,
  });
};
