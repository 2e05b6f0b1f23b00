import type { RouteWords } from '@/shared-common/urls/clientRouting';

export const routes: RouteWords = {
  pages: {
    settings: '/account/instellingen/',
    myProfile: '/account/mijn-profiel/',
    myAdverts: '/account/mijn-advertenties/',
    myFavoriteAdverts: '/account/favoriete-advertenties/',
    mySavedSearches: '/account/bewaarde-zoekopdrachten/',
    myPets: '/account/mijn-huisdieren/',
    petPaymentTerms: '/huisdier-betaling/voorwaarden/',
    petPaymentTermsMobile: '/huisdier-betaling/voorwaarden-mobile/',
  },
  links: {
    listingDetails: '/advertenties/[slug]/',
    petDetails: '/advertenties/huisdieren/[slug]/',
  },
  special: {
    user: '/gebruiker/[slug]/',
    breeder: '/fokker/[slug]/',
  },
};
