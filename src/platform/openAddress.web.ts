import { isOpenable } from './isOpenable';

const LOCAL_SERVICES = 'https://services.localhost/';

/** The app takes secure addresses only, and the local services speak plain HTTP from the page's own origin. */
const reachable = (address: string) =>
  address.startsWith(LOCAL_SERVICES) ? `${location.origin}/${address.slice(LOCAL_SERVICES.length)}` : address;

/** Opens an address outside of the app and tells whether the browser allowed it. */
export const openAddress = async (address: string): Promise<boolean> => {
  if (!isOpenable(address)) return false;
  if (!/^https?:/i.test(address)) {
    location.assign(address);
    return true;
  }
  const opened = window.open(reachable(address), '_blank');
  if (!opened) return false;
  opened.opener = null;
  return true;
};
