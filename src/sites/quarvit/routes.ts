import type { RouteWords } from '@/shared-common/urls/clientRouting';

export const routes: RouteWords = {
  pages: {
    settings: '/cuenta/configuracion/',
    myProfile: '/cuenta/mi-perfil/',
    myAdverts: '/cuenta/mis-anuncios/',
    myFavoriteAdverts: '/cuenta/anuncios-favoritos/',
    mySavedSearches: '/cuenta/busquedas-guardadas/',
    myPets: '/cuenta/mis-mascotas/',
    petPaymentTerms: '/pago-mascota/terminos/',
    petPaymentTermsMobile: '/pago-mascota/terminos-mobile/',
  },
  links: {
    listingDetails: '/anuncios/[slug]/',
    petDetails: '/anuncios/mascotas/[slug]/',
  },
  special: {
    user: '/usuario/[slug]/',
    breeder: '/criadero/[slug]/',
  },
};
