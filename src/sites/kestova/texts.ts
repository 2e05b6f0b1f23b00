import { localTexts } from '@/sites/localTexts';

export const texts = localTexts({
  country: 'the Netherlands',
  postcode: '1012 JS',
  regions: ['Province', 'Municipality'],
  kennelClub: 'NHSB',
  price: (amount) => `€${amount}`,
});
