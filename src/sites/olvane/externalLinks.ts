import type { ExternalLinks } from '@/sites/ExternalLinks';

export const externalLinks: ExternalLinks = {
  support: 'https://support.olvane.example/',
  newSupportTicket: 'https://support.olvane.example/requests/new/',
  facebook: 'https://www.facebook.com/olvane.example',
  instagram: 'https://www.instagram.com/olvane.example',
  youtube: 'https://www.youtube.com/@olvane.example',
  tiktok: 'https://www.tiktok.com/@olvane.example',
  digitalClinics: 'https://www.olvane.example/digital-clinics/',
  contractOfSale: 'https://www.olvane.example/contract-of-sale/',
  HeaderLinkLeft: 'https://www.olvane.example/info/buyers/',
  HeaderLinkRight: 'https://www.olvane.example/info/sellers/',
};
