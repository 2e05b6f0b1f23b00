import { json, notFound } from '../http/answers';
import type { Service } from '../http/Service';
import { charge } from '../reservations/petPayments';
import type { World } from '../world/World';
import { onboardingPage } from './onboardingPage';

const failed = (message: string) => ({ error: { code: 'Failed', message } });

const describeAmount = (world: World, clientSecret: string) => {
  const intent = world.paymentIntents.get(clientSecret);
  if (!intent) return failed('This payment is not known.');
  const formatter = new Intl.NumberFormat('en-GB', { style: 'currency', currency: 'GBP' });
  return { amount: formatter.format(intent.amount / 100) };
};

const pay = (world: World, clientSecret: string) => {
  const refusal = charge(world, clientSecret);
  return refusal ? failed(refusal) : {};
};

/** Stands in for the company that takes the money: for the browser's payment sheet, and as a page for sellers. */
export const paymentProvider: Service = async (request, world) => {
  const [, , task = '', token = ''] = new URL(request.url).pathname.split('/');
  if (task === 'onboarding') return onboardingPage(request, world, token);
  if (request.method !== 'POST' || !['look', 'pay'].includes(task)) return notFound();
  const { clientSecret } = (await request.json()) as { clientSecret: string };
  return json(task === 'pay' ? pay(world, clientSecret) : describeAmount(world, clientSecret));
};
