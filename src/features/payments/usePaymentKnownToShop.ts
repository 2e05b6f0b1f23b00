import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { openBills } from './checkout/openBills';

/**
 * For screens that show the shop's own word on a payment: what it offers from then on holds, a refunded pet included.
 * While they lie below the till, the buyer has read nothing yet.
 */
export const usePaymentKnownToShop = (subject?: string) => {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (subject && isFocused) openBills.hearFromShop(subject);
  }, [subject, isFocused]);
};
