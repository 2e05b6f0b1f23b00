import type { RouteWords } from '@/shared-common/urls/clientRouting';

export const routes: RouteWords = {
  pages: {
    settings: '/mitt-konto/installningar/',
    myProfile: '/mitt-konto/min-profil/',
    myAdverts: '/mitt-konto/mina-annonser/',
    myFavoriteAdverts: '/mitt-konto/favoritannonser/',
    mySavedSearches: '/mitt-konto/sparade-sokningar/',
    myPets: '/mitt-konto/mina-husdjur/',
    myDepositAccount: '/mitt-konto/insattningskonto/',
  },
  links: {
    listingDetails: '/annonser/[slug]/',
    petDetails: '/annonser/hastar/[slug]/',
  },
  special: {
    user: '/anvandare/[slug]/',
    breeder: null,
    editPet: '/not-found/',
  },
};
