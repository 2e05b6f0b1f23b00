import type { CategoryAttributeDefinition } from '@/shared-common/catalogue/CategoriesInfo';
import { Currency } from '@/shared-common/enums/Currency';
import {
  type ListingAttribute,
  ListingPackage,
  ListingPreferredContact,
  ListingStatus,
} from '@/shared-common/schema.generated';
import { slugify } from '@/shared-common/urls/slugify';
import { type Dice, dice } from '../../pictures/shapes.mjs';
import type { Account, Advert } from '../../world/records';
import { day } from '../../world/time';
import type { Town } from '../towns';
import { urlTreeOf } from '../urlTree';
import { uuidOf } from '../uuidOf';
import { dateOfBirth, freeValues, litterDates } from './attributeValues';
import { parentsOfCross, popular } from './breeds';
import { fitting } from './fitting';
import { horseService, type Kind } from './kinds';
import { advertImages, advertVideos, onePhoto, subjectOf } from './media';
import { optionText } from './optionText';
import { litterPets, placeholderPet } from './pets';

type Wanted = {
  number: number;
  category: string;
  kind?: Kind;
  entries: readonly CategoryAttributeDefinition[];
  listingTypes: readonly string[];
  currency: Currency;
  seller: Account;
  town: Town;
  now: number;
};

const lastPart = (key: string) => key.split('.').at(-1) ?? '';

/** The breed or sort that names the animal or thing, whatever else closes the choice of its category. */
const namingOption = (roll: Dice, category: string, entries: readonly CategoryAttributeDefinition[]) => {
  const entry =
    entries.find(({ name }) => name === 'breed') ?? entries.find(({ isMainAttribute }) => isMainAttribute);
  const named = entry?.options.filter((option) => !/mixed|other/i.test(lastPart(option)));
  if (!entry || !named?.length) return undefined;
  const liked = named.filter((option) => popular[category]?.includes(lastPart(option)));
  const value = roll.pick(liked.length && roll.chance(0.85) ? liked : named);
  return { key: entry.name, value };
};

const parents = (category: string, breed: string, roll: Dice): Record<string, string> => {
  const cross = parentsOfCross[breed];
  const [mother, father] = cross && roll.chance(0.7) ? cross : [breed, breed];
  return {
    motherBreed: `${category}.breed.${mother}`,
    fatherBreed: `${category}.breed.${father}`,
    ...(cross && { generation: `${category}.generation.${mother === breed ? 'f2' : 'f1'}` }),
  };
};

const fill = (text: string, words: Record<string, string>) =>
  text.replace(/\{(\w+)\}/g, (_, word: string) => words[word] ?? '');

const pickSome = (roll: Dice, sentences: string[], count: number) => {
  const left = [...sentences];
  return Array.from({ length: Math.min(count, left.length) }, () => {
    const chosen = roll.pick(left);
    left.splice(left.indexOf(chosen), 1);
    return chosen;
  });
};

export const makeAdvert = (wanted: Wanted): Advert => {
  const {
    number,
    category,
    entries,
    listingTypes,
    currency,
    seller,
    town,
    now,
    kind = horseService,
  } = wanted;
  const roll = dice(`advert ${category} ${number}`);
  const id = uuidOf(`listing ${number}`);
  const naming = namingOption(roll, category, entries);
  const mainName = entries.find(({ isMainAttribute }) => isMainAttribute)?.name;
  const breed = lastPart(naming?.value ?? '');
  const hasLitter = Boolean(kind.hasLitter) && roll.chance(0.88);
  const [males, females] = hasLitter
    ? [Math.round(roll.between(0, 4)), Math.round(roll.between(1, 4))]
    : [0, 0];
  const dates = hasLitter ? litterDates(roll, now) : { dateOfBirth: dateOfBirth(roll, now) };

  const known: Record<string, string | undefined> = {
    ...dates,
    ...(naming && { [naming.key]: naming.value }),
    ...(category === 'pets.dogs' && parents(category, breed, roll)),
    ...(kind.hasLitter && { numberOfMales: String(males), numberOfFemales: String(females) }),
  };
  const isFitting = fitting(naming?.value, entries);
  const attributes: ListingAttribute[] = entries.flatMap(({ name, options }) => {
    const isKnown =
      name in known || (kind.hasLitter && ['motherBreed', 'fatherBreed', 'generation', 'sex'].includes(name));
    const drawn = options.length ? roll.pick(options) : freeValues[name]?.(roll, now);
    const value = isKnown ? known[name] : drawn;
    return value === undefined || !isFitting(name) ? [] : [{ key: name, value }];
  });
  const listingType = roll.chance(0.86) ? listingTypes[0] : roll.pick(listingTypes);
  if (listingType) attributes.push({ key: 'listingType', value: listingType });

  const words = { breed: naming ? optionText(naming.value) : '', town: town.postalTown };
  const { titles, sentences } = (!hasLitter && kind.grown) || kind;
  const title = fill(roll.pick(titles), words);
  const slug = `${slugify(title)}-${200000 + number}`;
  const { from, to, step } = kind.price;
  const usual = Math.round(roll.between(from, to) / step) * step;
  const asked = listingType?.endsWith('forAdoption') ? Math.min(usual, 250) : usual;
  const price = { amount: currency === Currency.SEK ? asked * 10 : asked, currency };

  const motif = { subject: subjectOf(kind.subject, breed), breed, seed: `${number}` };
  const images = advertImages(motif, Math.round(roll.between(2, 8)), hasLitter);
  const videos = advertVideos(roll, { id, subject: motif.subject, thumbs: images[0]?.originalImage });
  const refreshedAt = now - roll.between(0.02, 1) ** 2 * 55 * day;
  const { latitude, longitude, postalTown, adminRegion1, adminRegion2, country } = town;
  const coordinates = { latitude, longitude };

  return {
    sellerId: seller.user.id,
    listing: {
      id,
      slug,
      listingNumber: 200000 + number,
      category,
      status: ListingStatus.Active,
      listingPackage: roll.pick(Object.values(ListingPackage)),
      isBoosted: roll.chance(0.1),
      isAutoplayedVideoOnSearch: true,
      attributes,
      mainAttribute: attributes.find(({ key }) => key === mainName),
      generalInformation: {
        title,
        description: pickSome(roll, sentences, 5)
          .map((sentence) => fill(sentence, words))
          .join(' '),
        hidePrice: false,
        price,
        preferredContact: roll.chance(0.6)
          ? ListingPreferredContact.ChatAndPhone
          : ListingPreferredContact.ChatOnly,
        location: { city: postalTown, locality: postalTown, country, coordinates },
      },
      images,
      imagesCount: images.length,
      videos,
      videosCount: videos.length,
      profileImage: images[0],
      motherImage: hasLitter ? onePhoto({ ...motif, seed: `${number}-mother` }) : undefined,
      locationV3: {
        urlTree: urlTreeOf([country, adminRegion1, adminRegion2, postalTown]),
        country,
        adminRegion1,
        adminRegion2,
        postalTown,
        coordinates,
      },
      created_at: new Date(refreshedAt - roll.between(0, 20) * day).toISOString(),
      publishedAt: new Date(refreshedAt).toISOString(),
      refreshedAt: new Date(refreshedAt).toISOString(),
      favoritesCount: Math.round(roll.between(0, 60)),
      viewsCount: Math.round(roll.between(20, 2400)),
    },
    pets: hasLitter
      ? litterPets(roll, {
          id,
          slug,
          category,
          motif,
          males,
          females,
          price: price.amount,
          currency,
          ...dates,
        })
      : [placeholderPet(id, slug, price.amount, currency)],
  };
};
