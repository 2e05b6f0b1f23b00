import { json, notFound } from '../http/answers';
import type { Service } from '../http/Service';
import { bankPage } from './bankPage';
import { describe, pay, setAtBank } from './intents';
import { onboardingPage } from './onboardingPage';

/** Stands in for the company that takes the money: for the browser's payment sheet, and as pages for its users. */
export const paymentProvider: Service = async (request, world) => {
  const [, , task = '', token = ''] = new URL(request.url).pathname.split('/');
  if (task === 'onboarding') return onboardingPage(request, world, token);
  if (task === 'bank' && token) return bankPage(request, world, token);
  if (request.method !== 'POST' || !['look', 'pay', 'bank'].includes(task)) return notFound();
  const { clientSecret } = (await request.json()) as { clientSecret: string };
  if (task === 'bank') setAtBank(world, clientSecret, true);
  return json(task === 'pay' ? pay(world, clientSecret) : describe(world, clientSecret));
};
