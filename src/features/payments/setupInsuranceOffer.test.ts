import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { Keyboard } from 'react-native';
import { of } from 'rxjs';
import { ROOT_ROUTE } from '@/navigation/routes';
import { setApolloClient } from '@/services/graphql/apolloClient';
import { PetPaymentStatus } from '@/shared-common/schema.generated';
import { awaitedCollections } from './collection/awaitedCollections';
import { setupInsuranceOffer } from './setupInsuranceOffer';

jest.mock('@/platform/network', () => ({ subscribeToNetwork: () => () => {} }));

const isEligibleForPetPaymentBenefit = { isEligible: true, warning: null };
const getPetPayment = {
  state: PetPaymentStatus.Completed,
  chatConversationId: null,
  depositAmount: null,
  feeAmount: null,
  feeIncludingVatAmount: null,
  balanceAmount: null,
  listingId: null,
  numberOfPets: 1,
};

test('the insurance is offered once, and not over a payment or while somebody types', async () => {
  jest.useFakeTimers();
  const link = new ApolloLink(({ operationName }) =>
    of({ data: operationName === 'GetPetPayment' ? { getPetPayment } : { isEligibleForPetPaymentBenefit } }),
  );
  setApolloClient(new ApolloClient({ link, cache: new InMemoryCache() }));
  let routes: { name: string }[] = [{ name: ROOT_ROUTE.MainApp }, { name: ROOT_ROUTE.Payments }];
  const navigate = jest.fn();
  const container = { isReady: () => true, getRootState: () => ({ routes }), navigate };
  const end = setupInsuranceOffer(container as never); // of a state only the names are read
  const isTyping = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(false);
  const wait = () => jest.advanceTimersByTimeAsync(30_000);

  await awaitedCollections.keep({ petPaymentId: 'p', numberOfPets: 1, listingSlug: 's', metadata: {} });
  await wait();
  routes = routes.slice(0, 1);
  isTyping.mockReturnValue(true);
  await wait();
  expect(navigate).not.toHaveBeenCalled();
  isTyping.mockReturnValue(false);
  await wait();
  expect(navigate).toHaveBeenCalledTimes(1);
  end();
  jest.useRealTimers();
});
