import { renderHook } from '@testing-library/react-native';
import { PetStatus } from '@/shared-common/schema.generated';
import type { ChannelSnapshot, ChatMetaValue } from '@/shared-frontend/chat/ChannelSnapshot';
import { setupTranslations, t } from '@/translations/i18n';
import { buildSummary, getLitterPriceRange } from './litter-overview/litterSummary';
import { buildPetListItem, type LitterPet } from './litter-overview/petListItems';
import { useChatPetContextChangedMessage } from './usePetContextMessages';

beforeAll(() => setupTranslations('en'));

const pet = (id: string, sex: string, amount?: number, currency = 'GBP'): LitterPet => ({
  id,
  name: id.toUpperCase(),
  gender: `pets.dogs.sex.${sex}`,
  price: { amount, currency },
  status: PetStatus.Available,
});
const formats = {
  formatPrice: ({ amount, currency }: { amount?: number | null; currency?: string | null }) =>
    `${currency} ${amount}`,
  formatGender: (gender?: string | null) => gender?.split('.').pop(),
  resolveImageUrl: (src: string) => src,
};
const litter = [pet('a', 'male', 500), pet('b', 'female', 700, 'EUR'), pet('c', 'male')];

test.each([
  ['from the cheapest to the dearest, in the first currency', litter, 'GBP 500 – GBP 700'],
  ['one price for all', [pet('a', 'male', 500), pet('b', 'male', 500)], 'GBP 500'],
  ['no prices', [pet('a', 'male')], undefined],
])('price range: %s', (_name, pets, expected) => {
  expect(getLitterPriceRange(pets, formats.formatPrice)).toBe(expected);
});

test.each([
  [
    'nothing chosen: the litter',
    [],
    { name: 'Puppies', imageUrl: 'litter.jpg' },
    [
      [
        { icon: 'Female', value: '1' },
        { icon: 'Male', value: '2' },
      ],
      'GBP 500 – GBP 700',
    ],
  ],
  ['one pet speaks for itself', ['b'], { name: 'B' }, ['female', 'EUR 700']],
  [
    'several are counted, and cost what they cost together',
    ['b', 'a'],
    { name: '2 selected' },
    [
      [
        { icon: 'Female', value: '1' },
        { icon: 'Male', value: '1' },
      ],
      'GBP 1200',
    ],
  ],
  ['a pet that is gone leaves the litter', ['gone'], { name: 'Puppies' }, expect.anything()],
])('summary: %s', (_name, selectedPetIds, expected, values) => {
  const summary = buildSummary({
    pets: litter,
    visibleItems: litter.map((one) => buildPetListItem(one, { ...formats, selectedPetIds })),
    selectedPetIds,
    listing: { title: 'Puppies' },
    listingImage: 'litter.jpg',
    formats,
    makeCountText: (count) => `${count} selected`,
  });
  expect(summary).toMatchObject(expected);
  expect(summary.details.map(({ value }) => value)).toEqual(values);
});

const channel = {
  data: { listing: { userId: 'seller' } },
  state: { members: { buyer: { user: { id: 'buyer', name: 'Ann' } }, seller: { user: { id: 'seller' } } } },
} as unknown as ChannelSnapshot;

test.each<[string, string, Record<string, ChatMetaValue>, string]>([
  ['one pet more', 'seller', { NumberOfPets: 3, PreviousNumberOfPets: 1 }, 'Ann has chosen to add more pets'],
  [
    'several from the start',
    'buyer',
    { NumberOfPets: 2 },
    'You have chosen to continue the conversation about specific pets',
  ],
  [
    'one of several',
    'buyer',
    { NumberOfPets: 1, PreviousNumberOfPets: 2 },
    'You have chosen to continue the conversation about a specific pet',
  ],
  ['an old message', 'seller', {}, 'Ann has chosen to continue the conversation about a different pet'],
])('changed pets: %s, read by the %s', (_name, currentUserId, values, text) => {
  const sorted_metaarray = Object.entries(values).map(([key, value]) => ({ key, value }));
  const message = { id: 'm', sorted_metaarray };
  const { result } = renderHook(() =>
    useChatPetContextChangedMessage({ channel, currentUserId, message, translate: t }),
  );
  expect(t(result.current.headerTextKey, { buyerName: result.current.member })).toContain(text);
});
