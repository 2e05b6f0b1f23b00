import { localTexts } from '@/sites/localTexts';

export const texts = localTexts({
  country: 'Spain',
  postcode: '28013',
  regions: ['Region', 'Province'],
  kennelClub: 'RSCE',
  price: (amount) => `${amount} €`,
});
