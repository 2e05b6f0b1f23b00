import { useRedirectToWeb } from '@/navigation/useRedirectToWeb';
import { routing } from '@/sites';

/** Pets that were bought are looked after on the web site. */
export const useBuyerMyPetsRedirectToWeb = () =>
  useRedirectToWeb({ redirectUrl: routing.myPets, name: 'Buyer My Pets' });
