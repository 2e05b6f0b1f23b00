import { siteData } from '../demo-data/siteData';
import { json, notFound } from '../http/answers';
import type { Service } from '../http/Service';
import { charge } from '../reservations/petPayments';
import { chargePin } from '../reservations/pinPayments';
import { siteOf, type World } from '../world/World';
import { onboardingPage } from './onboardingPage';

const failed = (message: string) => ({ error: { code: 'Failed', message } });

const describe = (world: World, clientSecret: string) => {
  const intent = world.paymentIntents.get(clientSecret) ?? world.pinIntents.get(clientSecret);
  if (!intent) return failed('This payment is not known.');
  const currency = siteData[siteOf(world)].marketplace.currency.code;
  const formatter = new Intl.NumberFormat('en-GB', { style: 'currency', currency });
  return {
    amount: formatter.format(intent.amount / 100),
    status: intent.isPaid ? 'Succeeded' : 'RequiresPaymentMethod',
  };
};

const pay = (world: World, clientSecret: string) => {
  const take = world.pinIntents.has(clientSecret) ? chargePin : charge;
  const refusal = take(world, clientSecret);
  return refusal ? failed(refusal) : {};
};

/** Stands in for the company that takes the money: for the browser's payment sheet, and as a page for sellers. */
export const paymentProvider: Service = async (request, world) => {
  const [, , task = '', token = ''] = new URL(request.url).pathname.split('/');
  if (task === 'onboarding') return onboardingPage(request, world, token);
  if (request.method !== 'POST' || !['look', 'pay'].includes(task)) return notFound();
  const { clientSecret } = (await request.json()) as { clientSecret: string };
  return json(task === 'pay' ? pay(world, clientSecret) : describe(world, clientSecret));
};
