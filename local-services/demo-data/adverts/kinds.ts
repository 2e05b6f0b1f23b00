/** What adverts of one sort say and cost. `{breed}`, `{town}` and `{age}` are filled in. */
export type Kind = {
  /** Share of the site's adverts. */
  share: number;
  subject: string;
  price: { from: number; to: number; step: number };
  titles: string[];
  sentences: string[];
  /** Young animals sold one by one from a litter. */
  hasLitter?: boolean;
};

const homeRaised = [
  'Born and raised in our kitchen, with two children and a very patient cat.',
  'They have met the hoover, the washing machine, the postman and a great many visitors.',
  'Mum lives with us and can be seen with her litter; dad is a friend’s, five minutes away.',
  'They are eating well, sleeping through and starting to use the garden.',
  'Wormed at two, four, six and eight weeks, vet checked and microchipped before they leave.',
  'Each one leaves with a blanket that smells of home, a week’s food and a folder of paperwork.',
  'Lifetime support, and we will always take one of ours back, whatever the reason.',
  'We are in no hurry: the right home matters more to us than the first one.',
  'Come and spend an hour with them in {town}. Tea is included, dog hair too.',
];

const kept = [
  'Used to being handled every day and very easy to live with.',
  'Eats well, in good health and seen by our vet this spring.',
  'Sold only because we are moving to a smaller place.',
  'Comes with everything you need for the first weeks and a page of notes on habits and treats.',
  'You are welcome to visit in {town} before you decide, in the evening or at the weekend.',
  'We are happy to answer questions, also from people who have never kept one.',
];

const ridden = [
  'Good in traffic, alone and in company, and never sick or sorry in the years with us.',
  'Loads, shoes and clips without a fuss and is kind on the ground.',
  'Hacks out through the woods, pops a log when asked and stands at the gate.',
  'Seen by the dentist and the saddler this spring; vaccinations are up to date.',
  'A vetting is welcome. A good home comes before the price.',
  'Can be tried in our arena and out on the tracks around {town}.',
];

const used = [
  'Well looked after, cleaned and oiled, and stored in a dry tack room.',
  'Some marks of honest use, which you can see in the pictures; nothing that matters.',
  'Fits as it should; we only sell because the horse has changed shape.',
  'Collect in {town} or I post it at cost, tracked and insured.',
  'Bought new from a dealer; I still have the receipt.',
];

const offered = [
  'We keep it small: a few good people, tidy paddocks and a kettle that is always on.',
  'References from people who have been with us for years.',
  'Close to {town}, with parking for a lorry and forest tracks from the gate.',
  'Ring or write and come and see for yourself; we like to know who we work with.',
];

const one = (
  kind: Omit<Kind, 'price' | 'share'>,
  share: number,
  from: number,
  to: number,
  step: number,
): Kind => ({
  ...kind,
  share,
  price: { from, to, step },
});
const small = (subject: string, titles: string[]) => ({ subject, titles, sentences: kept });
const tack = (subject: string, titles: string[]) => ({ subject, titles, sentences: used });
const service = (subject: string, titles: string[]) => ({ subject, titles, sentences: offered });

export const kinds: Record<string, Kind> = {
  'pets.dogs': {
    share: 46,
    subject: 'dog',
    hasLitter: true,
    price: { from: 450, to: 2400, step: 50 },
    titles: [
      'Calm {breed} puppies',
      '{breed} puppies, ready soon',
      'Home-raised {breed} puppies',
      'Beautiful litter of {breed} puppies',
      'Health-tested {breed} puppies',
      'Sweet {breed} pups from {town}',
      '{breed} puppies with lovely manners',
    ],
    sentences: homeRaised,
  },
  'pets.cats': {
    share: 18,
    subject: 'cat',
    hasLitter: true,
    price: { from: 150, to: 1400, step: 25 },
    titles: [
      'Playful {breed} kittens',
      '{breed} kittens, ready soon',
      'Two gentle {breed} kittens left',
      'Home-raised {breed} kittens',
      '{breed} kittens that love a lap',
    ],
    sentences: homeRaised,
  },
  'pets.horses': {
    share: 9,
    subject: 'horse',
    price: { from: 1800, to: 16000, step: 250 },
    titles: [
      'Honest {breed} for all the family',
      'Kind {breed} looking for his person',
      '{breed}, a safe pair of hooves',
      'Promising young {breed}',
      'Experienced {breed} with a big heart',
    ],
    sentences: ridden,
  },
  'pets.rabbits': one(
    small('rabbit', ['Friendly {breed} rabbits', 'Young {breed}, litter trained', 'Bonded pair of {breed}']),
    6,
    25,
    90,
    5,
  ),
  'pets.birds': one(
    small('bird', ['Hand-tame {breed}', '{breed} with cage and perches', 'Young {breed} from our aviary']),
    5,
    20,
    650,
    10,
  ),
  'pets.fish': one(
    small('fishTank', ['{breed} from a planted tank', 'Group of healthy {breed}', 'Home-bred {breed}']),
    3,
    5,
    60,
    5,
  ),
  'pets.rodents': one(
    small('guineaPig', [
      'Two gentle {breed}',
      'Young {breed}, used to children',
      '{breed} with a large cage',
    ]),
    4,
    15,
    80,
    5,
  ),
  'pets.reptiles': one(
    small('tortoise', ['Well-started {breed}', '{breed} with complete set-up', 'Captive-bred {breed}']),
    3,
    40,
    320,
    10,
  ),
  'pets.poultry': one(
    small('bird', ['Point-of-lay {breed}', 'Hardy {breed} for the garden', 'Trio of {breed}']),
    2,
    10,
    60,
    5,
  ),
  'pets.livestock': one(
    small('horse', ['Friendly {breed}, halter trained', 'Pair of {breed} for a smallholding']),
    2,
    60,
    900,
    20,
  ),
  'pets.invertebrates': one(small('tortoise', ['Easy-to-keep {breed}', 'Colony of {breed}']), 2, 5, 45, 5),
  'accessories.horseEquipment': one(
    tack('saddle', [
      '{breed} in very good condition',
      '{breed}, hardly used',
      'Quality {breed} at a fair price',
    ]),
    10,
    20,
    2200,
    20,
  ),
  'accessories.riderEquipment': one(
    tack('ridingBoots', ['{breed}, worn one season', '{breed} in very good condition']),
    7,
    15,
    350,
    5,
  ),
  'accessories.transport': one(
    tack('horseTrailer', ['{breed} for two horses', '{breed}, newly serviced']),
    4,
    2500,
    14000,
    250,
  ),
  'accessories.carriage': one(tack('bridle', ['{breed} for a pony', '{breed}, well kept']), 3, 80, 1900, 20),
  'accessories.trotting': one(
    tack('bridle', ['{breed} for trotting', '{breed}, complete set']),
    3,
    60,
    1500,
    20,
  ),
  'accessories.other': one(tack('rug', ['{breed} from our yard', '{breed}, barely used']), 4, 10, 400, 10),
  'properties.farm': one(
    service('farmhouse', ['Horse farm near {town}', 'Small farm with stables and woodland']),
    3,
    240000,
    900000,
    5000,
  ),
  'properties.land': one(
    service('stable', ['Grazing land near {town}', 'Paddocks with water and shelter']),
    2,
    30000,
    160000,
    2500,
  ),
  'properties.appartment': one(
    service('farmhouse', ['Flat beside a riding yard in {town}', 'Cottage with a stable for two']),
    2,
    90000,
    320000,
    5000,
  ),
  'services.horseBoarding': one(
    service('stable', ['Full livery near {town}', 'DIY livery, two boxes free']),
    4,
    150,
    650,
    10,
  ),
  'services.horseTraining': one(
    service('horse', ['Schooling for young horses', 'Patient help with loading and hacking']),
    3,
    30,
    90,
    5,
  ),
  'services.pasture': one(
    service('horse', ['Summer grazing near {town}', 'Quiet pasture with shelter']),
    2,
    60,
    200,
    10,
  ),
};

/** For the services without a row of their own. */
export const otherService: Kind = one(
  service('stable', ['Friendly yard near {town}', 'Help with your horse around {town}']),
  1,
  20,
  400,
  10,
);
