import { openAppAddress } from '../linkAddresses';

/** A link that opens the app at a path of the site. */
export const getOpenAppLink = (path: string) => `${openAppAddress}${path.startsWith('/') ? '' : '/'}${path}`;
