import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { throwError } from 'rxjs';
import { LoaderOverlayProvider } from '@/mobile-ui-library/loader/LoaderOverlayProvider';
import { ToastContext } from '@/mobile-ui-library/toast/ToastContext';
import { amplitude } from '@/services/analytics/amplitude';
import { logger } from '@/services/logger/logger';
import { SessionEndedError } from '@/services/session/sessionErrors';
import { useRedirectToWeb } from './useRedirectToWeb';

test.each([
  ['that fails is told', new Error('Network request failed'), 1],
  ['that a sign-out has cut off is not', new SessionEndedError(), 0],
])('a hand-off %s', async (_name, failure, times) => {
  const recordError = jest.spyOn(logger, 'recordError').mockReset();
  jest.spyOn(amplitude, 'trackEvent').mockImplementation();
  const addToast = jest.fn();
  const client = new ApolloClient({
    link: new ApolloLink(() => throwError(() => failure)),
    cache: new InMemoryCache(),
  });
  const { result } = renderHook(() => useRedirectToWeb({ redirectUrl: '/my/', name: 'My' }), {
    wrapper: ({ children }: PropsWithChildren) => (
      <ApolloProvider client={client}>
        <ToastContext value={{ addToast, removeToast: () => {}, removeErrors: () => {} }}>
          <LoaderOverlayProvider>{children}</LoaderOverlayProvider>
        </ToastContext>
      </ApolloProvider>
    ),
  });
  await act(() => result.current());
  expect(addToast).toHaveBeenCalledTimes(times);
  expect(recordError).toHaveBeenCalledTimes(times);
});
