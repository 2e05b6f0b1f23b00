import type { ExternalLinks } from '@/sites/ExternalLinks';

export const externalLinks: ExternalLinks = {
  support: 'https://support.kestova.example/',
  supportEmail: 'support@kestova.example',
  newSupportTicket: 'https://support.kestova.example/requests/new/',
  userSupportTickets: 'https://support.kestova.example/agent/search?term={PLACEHOLDER}',
  communicationArticle: 'https://support.kestova.example/articles/communication/',
  googlePrivacy: 'https://policies.google.com/privacy',
  googlePlay: 'https://play.google.com/store/apps/details?id=example.kestova',
  appleStore: 'https://apps.example/kestova',
  facebook: 'https://www.facebook.com/kestova.example',
  instagram: 'https://www.instagram.com/kestova.example',
  youtube: 'https://www.youtube.com/@kestova.example',
  tiktok: 'https://www.tiktok.com/@kestova.example',
  HeaderLinkLeft: 'https://www.kestova.example/info/buyers/',
  HeaderLinkRight: 'https://www.kestova.example/info/sellers/',
};
