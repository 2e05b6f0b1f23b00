import type { ExternalLinks } from '@/sites/ExternalLinks';

export const externalLinks: ExternalLinks = {
  support: 'https://support.zelmora.example/',
  supportEmail: 'support@zelmora.example',
  userSupportTickets: 'https://support.zelmora.example/agent/search?term={PLACEHOLDER}',
  communicationArticle: 'https://support.zelmora.example/articles/communication/',
  googlePrivacy: 'https://policies.google.com/privacy',
  googlePlay: 'https://play.google.com/store/apps/details?id=example.zelmora',
  appleStore: 'https://apps.example/zelmora',
  facebook: 'https://www.facebook.com/zelmora.example',
  instagram: 'https://www.instagram.com/zelmora.example',
  twitter: 'https://x.com/zelmora_example',
  youtube: 'https://www.youtube.com/@zelmora.example',
  tiktok: 'https://www.tiktok.com/@zelmora.example',
  HeaderLinkLeft: 'https://www.zelmora.example/info/buyers/',
  HeaderLinkRight: 'https://www.zelmora.example/info/sellers/',
};
