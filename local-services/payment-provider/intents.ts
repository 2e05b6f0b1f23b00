import { siteData } from '../demo-data/siteData';
import { charge, isDue } from '../reservations/petPayments';
import { chargePin } from '../reservations/pinPayments';
import { siteOf, type World } from '../world/World';

/** In the words of the provider's kit. */
type Answer = { amount?: string; status?: string; error?: { code: string; message: string; type?: string } };

const failed = (message: string, type?: string): Answer => ({ error: { code: 'Failed', message, type } });

const find = (world: World, clientSecret: string) => {
  const byPin = world.pinIntents.get(clientSecret);
  if (byPin) return { intent: byPin, isOpen: true };
  const intent = world.paymentIntents.get(clientSecret);
  return intent && { intent, isOpen: isDue(world, intent) };
};

const statusOf = ({ intent: { isPaid, isAtBank }, isOpen }: NonNullable<ReturnType<typeof find>>) => {
  if (isPaid) return 'Succeeded';
  if (isAtBank) return 'RequiresAction';
  return isOpen ? 'RequiresPaymentMethod' : 'Canceled';
};

export const describe = (world: World, clientSecret: string): Answer => {
  const found = find(world, clientSecret);
  if (!found) return failed('This payment is not known.', 'invalid_request_error');
  const currency = siteData[siteOf(world)].marketplace.currency.code;
  const formatter = new Intl.NumberFormat('en-GB', { style: 'currency', currency });
  return { amount: formatter.format(found.intent.amount / 100), status: statusOf(found) };
};

export const pay = (world: World, clientSecret: string): Answer => {
  const take = world.pinIntents.has(clientSecret) ? chargePin : charge;
  const refusal = take(world, clientSecret);
  return refusal ? failed(refusal) : {};
};

export const setAtBank = (world: World, clientSecret: string, isAtBank: boolean) => {
  const found = find(world, clientSecret);
  if (found) found.intent.isAtBank = isAtBank;
};
