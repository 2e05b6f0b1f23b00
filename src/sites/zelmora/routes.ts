import type { RouteWords } from '@/shared-common/urls/clientRouting';

export const routes: RouteWords = {
  pages: {
    settings: '/account/impostazioni/',
    myProfile: '/account/il-mio-profilo/',
    myAdverts: '/account/annunci/',
    myFavoriteAdverts: '/account/preferiti/',
    mySavedSearches: '/account/ricerche/',
    myPets: '/account/i-miei-animali/',
    petPaymentTerms: '/animale-pagamento/termini/',
    petPaymentTermsMobile: '/animale-pagamento/termini-mobile/',
  },
  links: {
    listingDetails: '/annunci/[slug]/',
    petDetails: '/annunci/animali/[slug]/',
  },
  special: {
    user: '/utente/[slug]/',
    breeder: '/allevamento/[slug]/',
  },
};
