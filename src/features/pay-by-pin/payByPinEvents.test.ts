import { getAdvertPropsForTracking, getPetPaymentSource } from './payByPinEvents';

const empty = {
  'Ad Category': '',
  'Ad Location': '',
  'Ad Pet Breed': '',
  'Ad Pet DOB': '',
  'Ad Subcategory': '',
  'Ad Type': '',
  'Ad ID': '',
  'Ad Price': '',
  'Ad Price EUR': 0,
  'Ad Price Local': 0,
};

test.each<[string, Parameters<typeof getAdvertPropsForTracking>[0], object]>([
  ['no listing', undefined, empty],
  [
    'one pet, whose own properties stay out',
    { id: 'l-1', petId: 'p-1', category: 'pets', attributes: [{ key: 'sex', value: 'male' }] },
    { ...empty, 'Ad ID': 'l-1', 'Ad Category': 'pets' },
  ],
  [
    'a litter of brothers',
    {
      id: 'l-1',
      category: 'pets.dogs',
      generalInformation: { price: { amount: 100 } },
      attributes: [{ key: 'numberOfMales', value: '2' }],
    },
    {
      ...empty,
      'Ad ID': 'l-1',
      'Ad Category': 'pets',
      'Ad Subcategory': 'dogs',
      'Ad Price': '100',
      'Ad Price EUR': 120,
      'Ad Price Local': 100,
      'Male Pets Count': 2,
      'Ad Items Count': 2,
    },
  ],
  [
    'a litter of which one count is no number',
    {
      id: 'l-1',
      attributes: [
        { key: 'numberOfMales', value: '2' },
        { key: 'numberOfFemales', value: 'some' },
      ],
    },
    { ...empty, 'Ad ID': 'l-1', 'Male Pets Count': 2 },
  ],
])('the events of a reservation say of %s', (_name, listing, expected) => {
  expect(getAdvertPropsForTracking(listing)).toEqual(expected);
});

test('a reservation began in the conversation or at the button', () => {
  expect([undefined, '', 'c-1'].map(getPetPaymentSource)).toEqual([
    'Reserve Button',
    'Reserve Button',
    'In chat',
  ]);
});
