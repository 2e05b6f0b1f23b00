import { shouldAllowEnvironmentChange } from '@/config/Config';

/** Whether a browser asks for the gallery in place of the app: "/gallery". */
export const isGalleryAddress = () =>
  shouldAllowEnvironmentChange() && globalThis.location?.pathname === '/gallery';
