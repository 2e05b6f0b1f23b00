import type { ExternalLinks } from '@/sites/ExternalLinks';

export const externalLinks: ExternalLinks = {
  support: 'https://support.quarvit.example/',
  supportEmail: 'support@quarvit.example',
  userSupportTickets: 'https://support.quarvit.example/agent/search?term={PLACEHOLDER}',
  communicationArticle: 'https://support.quarvit.example/articles/communication/',
  googlePrivacy: 'https://policies.google.com/privacy',
  googlePlay: 'https://play.google.com/store/apps/details?id=example.quarvit',
  appleStore: 'https://apps.example/quarvit',
  facebook: 'https://www.facebook.com/quarvit.example',
  instagram: 'https://www.instagram.com/quarvit.example',
  twitter: 'https://x.com/quarvit_example',
  youtube: 'https://www.youtube.com/@quarvit.example',
  tiktok: 'https://www.tiktok.com/@quarvit.example',
  HeaderLinkLeft: 'https://www.quarvit.example/info/buyers/',
  HeaderLinkRight: 'https://www.quarvit.example/info/sellers/',
};
