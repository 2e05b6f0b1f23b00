import { isMarketer } from '../accountKinds';

/** A marketer, not one of the accounts that a marketer runs. */
export const isMarketerMainAccount = (user: Parameters<typeof isMarketer>[0]) =>
  isMarketer(user) && !user.marketerId;
