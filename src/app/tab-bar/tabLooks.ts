import { TAB_ROUTE } from '@/navigation/routes';

type TabLook = { icon: string; label: string; needsSignIn: boolean };

/** How the bar shows each tab, and which of them are for signed-in people. */
export const tabLooks: Record<string, TabLook | undefined> = {
  [TAB_ROUTE.StreamChat]: { icon: 'Messages', label: 'common:messages', needsSignIn: true },
  [TAB_ROUTE.Saved]: { icon: 'Heart', label: 'common:saved', needsSignIn: true },
  [TAB_ROUTE.Listings]: { icon: 'Search', label: 'common:search', needsSignIn: false },
  [TAB_ROUTE.AddListing]: { icon: 'Plus', label: 'common:newAdvert', needsSignIn: true },
  [TAB_ROUTE.MyAccount]: { icon: 'User', label: 'common:profile', needsSignIn: true },
};
