import { useEffect } from 'react';
import { openBills } from './checkout/openBills';

/** For screens that show the shop's own word on a payment: what it offers from then on holds, a refunded pet included. */
export const usePaymentKnownToShop = (subject?: string) => {
  useEffect(() => {
    if (subject) openBills.hearFromShop(subject);
  }, [subject]);
};
