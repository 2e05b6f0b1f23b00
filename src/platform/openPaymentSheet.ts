import type { PaymentSheetError, PaymentSheetSettings } from './PaymentService';
import { pause } from './pause';

type Answer = { amount?: string; status?: string; error?: PaymentSheetError };

const failed = (message: string): Answer => ({ error: { code: 'Failed', message } });

export const askPaymentProvider = async (
  request: 'look' | 'pay' | 'bank',
  clientSecret: string,
): Promise<Answer> => {
  try {
    const response = await fetch(`/payment-provider/${request}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ clientSecret }),
    });
    return await response.json();
  } catch (error) {
    // As the kit begins.
    return failed(`IOException during API request to the payment provider: ${error}`);
  }
};

const page = `
  <style>
    .payment-sheet { display: grid; gap: 12px; font: 16px sans-serif }
    .payment-sheet button { padding: 10px 12px; border: 1px solid #767676; border-radius: 8px }
  </style>
  <form method="dialog" class="payment-sheet">
    <strong></strong>
    <span>Stand-in for the payment sheet, whose own window opens only on a phone.</span>
    <button value="pay"></button>
    <button value="bank">Approve in the bank’s app</button>
    <button value="decline">Decline card</button>
    <button value="close">Close</button>
  </form>`;

const ask = async (title: string, amount: string) => {
  const dialog = document.createElement('dialog');
  dialog.style.cssText = 'margin:auto;max-width:300px;padding:16px;border:0;border-radius:8px';
  dialog.setAttribute('aria-label', 'Payment sheet');
  dialog.innerHTML = page;
  dialog.querySelector('strong')?.append(`${title}: ${amount}`);
  dialog.querySelector('[value=pay]')?.append(`Pay ${amount}`);
  const choice = await new Promise<string>((resolve) => {
    dialog.addEventListener('close', () => resolve(dialog.returnValue));
    document.body.append(dialog);
    dialog.showModal();
  });
  dialog.remove();
  return choice;
};

/** The bank's app is a page of its own. */
const payAtBank = async (clientSecret: string): Promise<Answer> => {
  await askPaymentProvider('bank', clientSecret);
  window.open(`/payment-provider/bank/${clientSecret}`);
  for (;;) {
    const { status, error } = await askPaymentProvider('look', clientSecret);
    if (error || status === 'Succeeded') return { error };
    if (status !== 'RequiresAction') return failed('We are unable to authenticate your payment method.');
    await pause(500);
  }
};

/** For browsers, where the provider's kit doesn't run. */
export const openPaymentSheet = async ({
  merchantDisplayName,
  paymentIntentClientSecret,
}: PaymentSheetSettings): Promise<{ error?: PaymentSheetError }> => {
  const { amount = '', status = '', error } = await askPaymentProvider('look', paymentIntentClientSecret);
  if (error) return { error };
  // The kit's own words.
  if (!status.startsWith('Requires'))
    return failed(`PaymentSheet cannot set up a PaymentIntent in status '${status.toLowerCase()}'.`);
  const choice = await ask(merchantDisplayName, amount);
  if (choice === 'decline') return failed('Your card was declined.');
  if (choice === 'bank') return payAtBank(paymentIntentClientSecret);
  if (choice !== 'pay') return { error: { code: 'Canceled', message: 'The payment was cancelled.' } };
  return { error: (await askPaymentProvider('pay', paymentIntentClientSecret)).error };
};
