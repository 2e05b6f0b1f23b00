import { render } from '@testing-library/react-native';
import { appState } from './appState';
import { EmbeddedPlayer } from './EmbeddedPlayer';

const mockRun = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView: ({ ref }: { ref: { current?: object } }) => {
    ref.current = { injectJavaScript: mockRun };
    return null;
  },
}));

test('a film falls silent when the app is left', () => {
  const watch = jest.spyOn(appState, 'onChange');
  render(<EmbeddedPlayer uri="https://films.test/1" referer="https://pets.test" mayOpen={() => true} />);
  const tellState = watch.mock.lastCall?.[0];
  tellState?.('inactive');
  expect(mockRun).not.toHaveBeenCalled();
  tellState?.('background');
  expect(mockRun).toHaveBeenCalledWith(expect.stringContaining('.pause()'));
});
