import { act, renderHook } from '@testing-library/react-native';
import { logger } from '@/services/logger/logger';
import { useGeolocation } from './useGeolocation';

test('a maps service that stays silent is given up, and told as no result', async () => {
  jest.useFakeTimers();
  const recordError = jest.spyOn(logger, 'recordError').mockImplementation();
  globalThis.fetch = () => new Promise(() => {});
  const { result } = renderHook(() => useGeolocation());
  const outcome = jest.fn();
  act(() => {
    result.current.geolocate({ placeId: 'p-1' }).then(outcome);
  });
  expect(result.current.loading).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(31_000));
  jest.useRealTimers();

  expect(outcome).toHaveBeenCalledWith(null);
  expect(result.current.loading).toBe(false);
  expect(recordError).toHaveBeenCalledWith(expect.any(Error), 'GeolocationGeolocateError');
});
