/*
 * Holds the addresses of the site's help, terms, social and header pages, checked against the
 * `ExternalLinks` type.
 */
import type { ExternalLinks } from '@/sites/ExternalLinks';

/**
 * Four keys, from `receivingPaymentsGuide` to `paymentsSellerTerms`, hold the same address as
 * separate strings, so moving that page means changing all four.
 */
export const externalLinks: ExternalLinks = {
  support: 'https://support.dravenmoor.example/',
  newSupportTicket: 'https://support.dravenmoor.example/requests/new/',
  communicationArticle: 'https://support.dravenmoor.example/articles/communication/',
  receivingPaymentsGuide: 'https://www.dravenmoor.example/tendwise-terms-and-conditions/',
  guaranteeTerms: 'https://www.dravenmoor.example/tendwise-terms-and-conditions/',
  paymentsGuide: 'https://www.dravenmoor.example/tendwise-terms-and-conditions/',
  paymentsSellerTerms: 'https://www.dravenmoor.example/tendwise-terms-and-conditions/',
  facebook: 'https://www.facebook.com/dravenmoor.example',
  instagram: 'https://www.instagram.com/dravenmoor.example',
  HeaderLinkLeft: 'https://www.dravenmoor.example/info/buyers/',
  HeaderLinkRight: 'https://www.dravenmoor.example/info/sellers/',
};
