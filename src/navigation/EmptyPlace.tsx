import { NotFound } from '@/mobile-ui-library/NotFound';

/** Stands where a screen isn't built yet, and says so. */
export const EmptyPlace = () => <NotFound message="This part of the app is still being built." />;
