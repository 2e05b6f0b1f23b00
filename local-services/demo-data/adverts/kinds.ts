import { sentences } from './sentences';

/** What adverts of one category say and cost. `{breed}` and `{town}` are filled in. */
export type Kind = {
  /** Share of the site's adverts, beside those of the other categories. */
  share: number;
  subject: string;
  price: { from: number; to: number; step: number };
  titles: string[];
  sentences: string[];
  /** Young animals sold one by one from a litter. */
  hasLitter?: boolean;
  /** What is said instead of one that is sold alone. */
  grown?: Pick<Kind, 'titles' | 'sentences'>;
};

const kind =
  (text: string[]) =>
  (
    share: number,
    subject: string,
    [from, to, step]: [number, number, number],
    ...titles: string[]
  ): Kind => ({
    share,
    subject,
    price: { from, to, step },
    titles,
    sentences: text,
  });

const litter = kind(sentences.homeRaised);
const pet = kind(sentences.kept);
const horse = kind(sentences.ridden);
const item = kind(sentences.used);
const service = kind(sentences.offered);

const grown = {
  titles: ['Gentle {breed} looking for a second home', 'House-trained {breed}, calm with children'],
  sentences: sentences.kept,
};

export const kinds: Record<string, Kind> = {
  'pets.dogs': {
    ...litter(
      60,
      'dog',
      [450, 2400, 50],
      'Calm {breed} puppies',
      '{breed} puppies, ready soon',
      'Home-raised {breed} puppies',
      'Beautiful litter of {breed} puppies',
      'Health-tested {breed} puppies',
      'Sweet {breed} pups from {town}',
      '{breed} puppies with lovely manners',
    ),
    hasLitter: true,
    grown,
  },
  'pets.cats': {
    ...litter(
      20,
      'cat',
      [150, 1400, 25],
      'Playful {breed} kittens',
      '{breed} kittens, ready soon',
      'Two gentle {breed} kittens left',
      'Home-raised {breed} kittens',
      '{breed} kittens that love a lap',
    ),
    hasLitter: true,
    grown,
  },
  'pets.horses': horse(
    10,
    'horse',
    [1800, 16000, 250],
    'Honest {breed} for all the family',
    'Kind {breed} looking for his person',
    '{breed}, a safe pair of hooves',
    'Promising young {breed}',
    'Experienced {breed} with a big heart',
  ),
  'pets.rabbits': pet(5, 'rabbit', [25, 90, 5], 'Friendly {breed} rabbits', 'Bonded pair of {breed}'),
  'pets.birds': pet(5, 'bird', [20, 650, 10], 'Hand-tame {breed}', 'Young {breed} from our aviary'),
  'pets.fish': pet(3, 'fishTank', [5, 60, 5], '{breed} from a planted tank', 'Group of healthy {breed}'),
  'pets.rodents': pet(3, 'guineaPig', [15, 80, 5], 'Two gentle {breed}', 'Young {breed}, used to children'),
  'pets.reptiles': pet(3, 'tortoise', [40, 320, 10], 'Captive-bred {breed}', '{breed} with its set-up'),
  'pets.poultry': pet(2, 'bird', [10, 60, 5], 'Hardy {breed} for the garden', 'Trio of {breed}'),
  'pets.livestock': pet(2, 'horse', [60, 900, 20], 'Friendly {breed}, halter trained', 'Pair of {breed}'),
  'pets.invertebrates': pet(1, 'tortoise', [5, 45, 5], 'Easy-to-keep {breed}', 'Colony of {breed}'),

  'accessories.dogsAccessories': item(3, 'dogBed', [8, 90, 2], 'Washable dog bed', 'Thick bed for a big dog'),
  'accessories.catsAccessories': item(2, 'dogBed', [8, 60, 2], 'Soft pet bed', 'Washable pet bed'),
  'accessories.fishAccessories': item(
    2,
    'aquarium',
    [30, 420, 10],
    'Aquarium on an oak cabinet',
    'Quiet 120 litre tank',
  ),
  'accessories.reptilesAccessories': item(
    2,
    'aquarium',
    [40, 350, 10],
    'Glass tank with cabinet',
    'Large glass tank',
  ),
  'accessories.horsesAccessories': item(
    3,
    'saddle',
    [40, 1800, 20],
    'Leather saddle, 17 inch',
    'Jumping saddle, wide',
  ),
  'accessories.livestockAccessories': item(1, 'stable', [150, 900, 25], 'Timber field shelter'),
  'accessories.poultryAccessories': item(1, 'stable', [90, 450, 10], 'Large timber hen house'),
  'accessories.horseEquipment': item(
    14,
    'saddle',
    [20, 2200, 20],
    '{breed} in very good condition',
    '{breed}, hardly used',
  ),
  'accessories.riderEquipment': item(
    9,
    'ridingBoots',
    [15, 350, 5],
    '{breed}, worn one season',
    '{breed}, like new',
  ),
  'accessories.transport': item(
    5,
    'horseTrailer',
    [2500, 14000, 250],
    '{breed} for two horses',
    '{breed}, newly serviced',
  ),
  'accessories.carriage': item(3, 'bridle', [80, 1900, 20], '{breed} for a pony', '{breed}, well kept'),
  'accessories.trotting': item(3, 'bridle', [60, 1500, 20], '{breed} for trotting', '{breed}, complete set'),
  'accessories.other': item(4, 'rug', [10, 400, 10], '{breed} from our yard', '{breed}, barely used'),

  'properties.farm': service(
    3,
    'farmhouse',
    [240000, 900000, 5000],
    'Horse farm near {town}',
    'Small farm with stables',
  ),
  'properties.land': service(
    2,
    'stable',
    [30000, 160000, 2500],
    'Grazing land near {town}',
    'Paddocks with shelter',
  ),
  'properties.appartment': service(
    2,
    'farmhouse',
    [90000, 320000, 5000],
    'Flat beside a riding yard in {town}',
  ),

  'services.dog_walking': service(
    2,
    'dog',
    [8, 25, 1],
    'Dog walks around {town}',
    'Lunchtime walks for your dog',
  ),
  'services.grooming_care': service(
    2,
    'dog',
    [20, 70, 5],
    'Patient grooming in {town}',
    'Bath, brush and nails',
  ),
  'services.boarding': service(
    2,
    'dog',
    [18, 45, 1],
    'Home boarding in {town}',
    'A sofa for your dog while you travel',
  ),
  'services.daycare': service(1, 'dog', [15, 35, 1], 'Small daycare in {town}'),
  'services.training': service(
    1,
    'dog',
    [25, 80, 5],
    'Puppy classes in {town}',
    'Kind training at your home',
  ),
  'services.animal_jobs': service(1, 'dog', [10, 18, 1], 'Kennel hand wanted near {town}'),
  'services.animal_vacations': service(1, 'dog', [40, 120, 5], 'Cottage for people with dogs'),
  'services.other': service(1, 'cat', [8, 20, 1], 'Cat visits in {town}'),
  'services.horseBoarding': service(
    5,
    'stable',
    [150, 650, 10],
    'Full livery near {town}',
    'DIY livery, two boxes free',
  ),
};

/** For the services without a row: all of them are about horses. */
export const horseService = service(
  1,
  'horse',
  [20, 400, 10],
  'Friendly yard near {town}',
  'Help with your horse around {town}',
  'A share in a kind horse near {town}',
);
