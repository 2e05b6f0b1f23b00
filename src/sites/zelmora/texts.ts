import { localTexts } from '@/sites/localTexts';

export const texts = localTexts({
  country: 'Italy',
  postcode: '20121',
  regions: ['Region', 'Province'],
  kennelClub: 'ENCI',
  price: (amount) => `${amount} €`,
});
