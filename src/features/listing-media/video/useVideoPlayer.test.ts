import { act, renderHook } from '@testing-library/react-native';
import { useVideoPlayer } from './useVideoPlayer';

let tellState: (state: string) => void;
jest.mock('@/platform/appState', () => ({
  appState: {
    current: () => 'active',
    onChange: (listener: (state: string) => void) => {
      tellState = listener;
      return () => {};
    },
  },
}));

jest.mock('@/services/logger/logger');

test.each([
  [
    'goes on in full screen, where Android says that the app was left',
    true,
    async () => tellState('background'),
  ],
  ['goes on where it is when full screen is refused', false, () => Promise.reject(new Error('refused'))],
])('a film %s', async (_name, isFullscreen, enterFullscreen) => {
  const { result } = renderHook(() => useVideoPlayer({ url: 'https://a.example/film.mp4', isVisible: true }));
  result.current.surface.current = { seek: jest.fn(), enterFullscreen };
  act(result.current.pressPlay);
  await act(async () => {
    result.current.surfaceEvents.onLoad(60);
    await new Promise((resolve) => requestAnimationFrame(resolve));
  });
  expect(result.current.state).toMatchObject({ isPlaying: true, isFullscreen });
});
