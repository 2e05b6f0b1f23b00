/*
 * Exercises the accept form through a real Apollo client whose link answers at once and records
 * what would have been sent. `start` renders the hook with defaults that each test overrides, and
 * returns helpers for typing, submitting and reading the state. The tests cover the amounts in
 * cents, the choice of mutation, the deposit's bounds, the checks per pet and the rejection of
 * mistyped numbers. The last one renders `PerPetInput` by itself with a stubbed form.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { of } from 'rxjs';
import { fieldErrorText } from '@/mobile-ui-library/form/fieldErrorText';
import { NegotiationInitiatedBy } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites/brindlewick/marketplace';
import { setupTranslations } from '@/translations/i18n';
import { PerPetInput } from './PerPetInput';
import { useNegotiationAcceptRequest } from './useNegotiationAcceptRequest';

beforeAll(() => setupTranslations('en-GB'));

type Options = Parameters<typeof useNegotiationAcceptRequest>[0];

/**
 * Resolves only once the hook has settled, so a test can read `isDisabled()` straight away. Each
 * call has its own client, `sent` and `toasts`, which lets one test start several forms without
 * mixing their records.
 */
const start = async (options: Partial<Options>) => {
  const sent: { operation?: string; amount: number; depositAmount: number }[] = [];
  const link = new ApolloLink(({ operationName, variables }) => {
    // The mutation's metadata is spread to the top level, so an entry reads `{ operation, amount,
    // depositAmount }`. Other input, such as the channel, isn't recorded.
    sent.push({ operation: operationName, ...variables.input.metadata });
    // One answer serves all three mutations, since each of them reads only its own field from the
    // data.
    const answer = { success: true };
    return of({
      data: { acceptNegotiation: answer, requestNegotiation: answer, awaitingKycNegotiation: answer },
    });
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const toasts: string[] = [];
  const toast = (key: string) => {
    // Only the last part of the translation key is kept, so a key ending in `.successMessage` is
    // recorded as `successMessage`.
    toasts.push(key.split('.').pop() ?? '');
  };
  const notification = {
    successNotification: toast,
    errorNotification: toast,
    graphqlErrorNotification: () => {},
  };
  const { result } = renderHook(
    () =>
      useNegotiationAcceptRequest({
        channelId: 'c',
        category: 'pets.dogs',
        listingType: 'pets.listingType.forSale',
        price: 1000,
        deposit: 200,
        initiatedBy: NegotiationInitiatedBy.Buyer,
        isSellerKycConfirmed: true,
        isMultiPetNegotiation: false,
        language: 'en-GB',
        marketplace,
        notification,
        onSuccess: () => {},
        ...options,
      }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <ApolloProvider client={client}>{children}</ApolloProvider>
      ),
    },
  );
  // Goes through the form's `setValue` and not through an input, so handlers that belong to an
  // input, such as `onPetChange`, don't run by themselves.
  const type = (name: string, text: string) => act(async () => result.current.form.setValue(name, text));
  // A function, because `result.current` is replaced on every render and a value read once would
  // go stale.
  const isDisabled = () => result.current.disabledSubmit;
  await waitFor(() => expect(result.current.translations).toBeDefined());
  // An empty async `act` lets pending state updates finish before the test goes on.
  await act(async () => {});
  return { result, sent, toasts, type, isDisabled, submit: () => act(() => result.current.handleSubmit()) };
};

test('a price and its deposit are sent in cents, whole, and in the name of who asked', async () => {
  // The price typed with a thousands separator becomes 1200, sent as 120,000 cents. The deposit of
  // 12.5 loses its fraction and goes out as 12, which is 1200 cents.
  const accepted = await start({ deposit: 12.5 });
  await accepted.type('amount', '1,200');
  await accepted.submit();
  const invited = await start({ initiatedBy: NegotiationInitiatedBy.Seller });
  await invited.submit();
  // Here the buyer asked, as by default, yet the operation is the one that awaits verification: an
  // unconfirmed seller outweighs who initiated.
  const unverified = await start({ isSellerKycConfirmed: false });
  await unverified.submit();
  expect([accepted.sent, invited.sent, unverified.sent]).toEqual([
    [{ operation: 'ChatNegotiationAcceptPayment', amount: 120_000, depositAmount: 1200 }],
    [{ operation: 'ChatNegotiationRequestPayment', amount: 100_000, depositAmount: 20_000 }],
    [{ operation: 'ChatNegotiationAwaitingKyc', amount: 100_000, depositAmount: 20_000 }],
  ]);
  // The unverified seller gets no success message, although the request went through.
  expect([accepted.toasts, unverified.toasts]).toEqual([['successMessage'], []]);
});

test('a deposit is never more than the price, also where no field shows it', async () => {
  // Rabbits have no deposit field, so the 80 can't be corrected by hand. When the price falls to
  // 50, the deposit is capped to 50 on submit and both go out as 5000 cents.
  const rabbit = await start({ category: 'pets.rabbits', price: 100, deposit: 80 });
  expect(rabbit.result.current.isDepositEnabled).toBe(false);
  await rabbit.type('amount', '50');
  await rabbit.submit();
  expect(rabbit.sent).toMatchObject([{ amount: 5000, depositAmount: 5000 }]);

  const horse = await start({ category: 'pets.horses', price: 4000, deposit: 500 });
  // Without a price there are no deposit limits either, so the deposit is switched off along with
  // the button.
  await horse.type('amount', '');
  expect([horse.isDisabled(), horse.result.current.isDepositEnabled]).toEqual([true, false]);
  // A price of 400 against the deposit of 500 leaves a balance of -100. That is shown as a dash
  // and blocks the button until the deposit is lowered: 400 - 100 = 300.
  await horse.type('amount', '400');
  expect([horse.isDisabled(), horse.result.current.formattedRemainingBalance]).toEqual([true, '-']);
  await horse.type('depositAmount', '100');
  expect([horse.isDisabled(), horse.result.current.formattedRemainingBalance]).toEqual([false, '£300']);
});

test('the price of each pet counts, and what is wrong with one holds up all', async () => {
  const pets = [
    { id: 'a', price: 1000, deposit: 99.5 },
    { id: 'b', price: 1000, deposit: 100 },
  ];
  // The second pet's price of 0 would be wrong, but outside a multi-pet negotiation the rows
  // aren't checked.
  const single = await start({ pets: [pets[0], { id: 'b', price: 0, deposit: 0 }] as Options['pets'] });
  expect(single.isDisabled()).toBe(false);

  const several = await start({ pets, isMultiPetNegotiation: true, price: 2000 });
  expect(several.isDisabled()).toBe(false);
  await several.type('pets[1].price', '20');
  // Called by hand, as the row's input would do after a change. The errors per pet are read after
  // it.
  await act(async () => several.result.current.fields.amount.onPetChange());
  const { petErrors, error } = several.result.current.fields.amount;
  // Only pet b is marked. The overall `error` stays undefined, so the fault is told at the row it
  // belongs to.
  expect([several.isDisabled(), Object.keys(petErrors).filter((id) => petErrors[id]), error]).toEqual([
    true,
    ['b'],
    undefined,
  ]);
  // The total follows the rows even while one of them is invalid: 1000 + 20.
  expect(several.result.current.formattedPriceTotal).toBe('£1,020');
});

// Plain `Number()` would read `1e3` as 1000 and `-500` as a negative amount, so the form needs a
// stricter reading than that. The comma cases have groups that are empty or not three digits long.
test.each(['1,,200', '1e3', '12,34,567', '-500', 'ten'])(
  'a slip is no price: %s is told, and can’t be confirmed',
  async (slip) => {
    const horse = await start({ category: 'pets.horses', price: 4000, deposit: 0 });
    await horse.type('amount', slip);
    expect([horse.isDisabled(), fieldErrorText(horse.result.current.fields.amount.error)]).toEqual([
      true,
      'Price should be a number',
    ]);
    // Submitting directly, past the disabled button, must not send anything either.
    await horse.submit();
    expect(horse.sent).toEqual([]);
    // A corrected price goes through afterwards, so the refusal doesn't stick to the form.
    await horse.type('amount', '1,200');
    await horse.submit();
    expect(horse.sent).toMatchObject([{ amount: 120_000 }]);
  },
);

test('the totals of several pets are the sums of their rows, and one slip holds up all', async () => {
  // The prices add up to 1999.98, which is shown and sent as 2000. The deposits come to 420
  // without the half, sent as 42,000 cents.
  const pets = [
    { id: 'a', price: 999.99, deposit: 210.5 },
    { id: 'b', price: 999.99, deposit: 210 },
  ];
  // The overall `price` and `deposit` are those of one pet only. The totals below show that they
  // aren't used when there are several rows.
  const { result, sent, type, submit, isDisabled } = await start({
    pets,
    isMultiPetNegotiation: true,
    price: 999.99,
    deposit: 210,
  });
  const totals = () => [result.current.formattedPriceTotal, result.current.formattedDepositTotal];
  expect(totals()).toEqual(['£2,000', '£420']);
  await submit();
  expect(sent).toMatchObject([{ amount: 200_000, depositAmount: 42_000 }]);

  // An unreadable deposit turns its total into a dash instead of a sum that leaves the row out.
  // The price total isn't affected.
  await type('pets[1].deposit', '2,,00');
  await act(async () => result.current.fields.depositAmount.onPetChange());
  const { error, petErrors } = result.current.fields.depositAmount;
  expect([totals(), isDisabled(), error, fieldErrorText(petErrors.b)]).toEqual([
    ['£2,000', '-'],
    true,
    undefined,
    'Deposit should be a number',
  ]);
});

test('going through a pet’s field leaves its price alone, and a slip stays in sight', () => {
  const pet = { id: 'a', name: 'Bramble', price: 999.99, deposit: 0 };
  // `watch` keeps returning 999.99 and `setValue` is a mock, so whatever the input shows after
  // typing has to come from the input itself.
  const setValue = jest.fn();
  const form = { watch: () => pet.price, setValue };
  render(<PerPetInput {...form} pet={pet} index={0} name="price" onPetChange={() => {}} />);
  const input = () => screen.getByTestId('negotiation-price-input-a');
  // Leaving the field without typing must not write to the form, or a price of 999.99 would be
  // rounded just by passing through.
  fireEvent(input(), 'blur');
  expect([input().props.value, setValue.mock.calls]).toEqual(['999.99', []]);
  // On blur a readable number is tidied to whole units without separators, while an unreadable one
  // stays as typed so that it can be corrected.
  for (const [typed, shown] of [
    ['1,,200', '1,,200'],
    ['1,200.50', '1200'],
  ]) {
    fireEvent.changeText(input(), typed);
    fireEvent(input(), 'blur');
    expect(input().props.value).toBe(shown);
  }
});
