import { localTexts } from '@/sites/localTexts';

export const texts = localTexts({
  country: 'Sweden',
  postcode: '111 29',
  regions: ['County', 'Municipality'],
  price: (amount) => `${amount} kr`,
});
