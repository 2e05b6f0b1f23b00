import { PetPaymentPaymentItemType, PetPaymentPaymentType } from '@/shared-common/schema.generated';
import { setupTranslations } from '@/translations/i18n';
import type { PayByPinIntent } from './fetchPayByPinIntent';
import { fetchPayByPinIntent } from './fetchPayByPinIntent';
import { transformPayByPinIntentToPaymentDetails } from './transformPayByPinIntentToPaymentDetails';

const { DepositFirst, FullPayment } = PetPaymentPaymentType;

test.each<[string, number, boolean, PetPaymentPaymentType | undefined, string[], string | undefined]>([
  ['a deposit is preselected', 25000, true, undefined, [FullPayment, DepositFirst], DepositFirst],
  ['without a deposit there is no choice', 0, true, undefined, [FullPayment], undefined],
  ['nor where the site offers none', 25000, false, undefined, [FullPayment], undefined],
  ['a choice is kept', 25000, true, FullPayment, [FullPayment], FullPayment],
])('%s', async (_name, deposit, isDepositFirstEnabled, chosenType, asked, offered) => {
  const createIntent = jest.fn(async () => ({
    data: { createPayByPinPaymentIntent: { token: 't', amount: { deposit } } },
  }));
  const options = { petId: 'p', pin: '1234', chatConversationId: '', chosenType, isDepositFirstEnabled };
  const { offeredType } = await fetchPayByPinIntent({ ...options, createIntent: createIntent as never });
  expect(offeredType).toBe(offered);
  expect(createIntent.mock.calls).toEqual(
    asked.map((paymentType) => [{ variables: { input: { petId: 'p', pin: '1234', paymentType } } }]),
  );
});

test('the bill names the pet; taxes come on top of what is paid now, and the balance stays apart', () => {
  setupTranslations('en');
  const now = (name: string, amount: number) => ({ name, amount, group: null, type: null });
  const intent: PayByPinIntent = {
    petName: 'Bramble',
    amount: { total: 1, taxAmount: 2581 },
    paymentItems: [
      now('payByPin:checkout.deposit', 25000),
      now('payByPin:checkout.fee', 11875),
      {
        name: 'payByPin:checkout.balance',
        amount: 100000,
        group: 'petPayment:checkout.payBeforeCollection',
        type: PetPaymentPaymentItemType.Other,
      },
    ],
  };
  const details = transformPayByPinIntentToPaymentDetails(intent, DepositFirst);
  expect(details).toMatchObject({
    group1Title: 'Bramble',
    group1Items: [{ title: 'Deposit', amount: '£250.00' }, { amount: '£118.75' }],
    tax: { subtotalAmount: '£368.75', taxAmount: '£25.81' },
    total: { title: 'Total', titleSecondary: ' (pay today)', amount: '£394.56' },
    group2Items: [{ title: 'Remaining balance', amount: '£1,000.00' }],
    isOverCardLimit: false,
  });
});
