import type { PaymentSheetError, PaymentSheetSettings } from './PaymentService';

type Answer = { amount?: string; status?: string; error?: PaymentSheetError };

const failed = (message: string): Answer => ({ error: { code: 'Failed', message } });

export const askPaymentProvider = async (request: 'look' | 'pay', clientSecret: string): Promise<Answer> => {
  try {
    const response = await fetch(`/payment-provider/${request}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ clientSecret }),
    });
    return await response.json();
  } catch {
    return failed('The payment provider can’t be reached.');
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
    <button value="decline">Decline card</button>
    <button value="close">Close</button>
  </form>`;

/** For browsers, where the provider's kit doesn't run. */
export const openPaymentSheet = async ({
  merchantDisplayName,
  paymentIntentClientSecret,
}: PaymentSheetSettings): Promise<{ error?: PaymentSheetError }> => {
  const { amount = '', status, error } = await askPaymentProvider('look', paymentIntentClientSecret);
  if (error) return { error };
  // The kit's own words.
  if (status !== 'RequiresPaymentMethod')
    return failed(`PaymentSheet cannot set up a PaymentIntent in status '${status?.toLowerCase()}'.`);
  const dialog = document.createElement('dialog');
  dialog.style.cssText = 'margin:auto;max-width:300px;padding:16px;border:0;border-radius:8px';
  dialog.setAttribute('aria-label', 'Payment sheet');
  dialog.innerHTML = page;
  dialog.querySelector('strong')?.append(`${merchantDisplayName}: ${amount}`);
  dialog.querySelector('[value=pay]')?.append(`Pay ${amount}`);
  const choice = await new Promise<string>((resolve) => {
    dialog.addEventListener('close', () => resolve(dialog.returnValue));
    document.body.append(dialog);
    dialog.showModal();
  });
  dialog.remove();
  if (choice === 'decline') return failed('Your card was declined.');
  if (choice !== 'pay') return { error: { code: 'Canceled', message: 'The payment was cancelled.' } };
  return { error: (await askPaymentProvider('pay', paymentIntentClientSecret)).error };
};
