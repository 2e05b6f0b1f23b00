import { routing } from '@/sites';
import { useRedirectToWeb } from './useRedirectToWeb';

/** Adverts are managed on the web site. */
export const useMyAdvertsRedirectToWeb = () =>
  useRedirectToWeb({ redirectUrl: routing.myAdverts, name: 'My Adverts' });
