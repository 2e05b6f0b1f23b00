import { renderHook } from '@testing-library/react-native';
import { useOneAtATime } from './useOneAtATime';

test('a second press waits for the end of the first, even where that one fails', async () => {
  const { result } = await renderHook(useOneAtATime);
  const act = jest.fn().mockRejectedValueOnce(new Error('no answer')).mockResolvedValue(undefined);
  const first = result.current(act);
  await result.current(act);
  expect(act).toHaveBeenCalledTimes(1);
  await expect(first).rejects.toThrow('no answer');
  await result.current(act);
  expect(act).toHaveBeenCalledTimes(2);
});
