import { setupTranslations, t } from '@/translations/i18n';
import { useBuyerApplicationMessage } from './useBuyerApplicationMessage';

const listing = { id: 'l-1', slug: 'beagles', title: 'Beagles', userId: 'seller', category: 'pets.dogs' };
const channel = {
  data: { listing },
  state: {
    members: {
      seller: { user: { id: 'seller', name: 'Combe Kennels' } },
      buyer: { user: { id: 'buyer', name: 'Ann L.' } },
    },
  },
};
const message = {
  custom_type: 'BuyerApplicationSubmitted',
  sorted_metaarray: [
    { key: 'hadDogsBefore', value: ['yesThisBreed'] },
    { key: 'haveOtherPets', value: 'true' },
    { key: 'otherPetType', value: 'A tortoise' },
    { key: 'livingEnvironment', value: [] },
  ],
};

beforeAll(() => setupTranslations('en'));

test.each([
  ['seller', true, 'Ann L.'],
  ['buyer', false, 'Combe Kennels'],
])('the %s reads of the other, and the same answers', (currentUserId, isSeller, member) => {
  expect(useBuyerApplicationMessage({ channel, currentUserId, message, t })).toEqual({
    isSeller,
    isBuyer: !isSeller,
    member,
    questionnaire: [
      { key: 'hadDogsBefore', question: 'Pet ownership experience:', answer: 'Yes, this breed' },
      { key: 'haveOtherPets', question: 'Other pets at home:', answer: 'A tortoise' },
    ],
  });
});
