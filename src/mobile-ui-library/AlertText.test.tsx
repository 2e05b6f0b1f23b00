import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { setupTranslations } from '@/translations/i18n';
import { BaseModal } from './base/BaseModal';
import { LoadFailed } from './LoadFailed';
import { ToastContextController } from './toast/ToastContextController';
import { useNotification } from './toast/useNotification';

setupTranslations('en');

const spoken = () => jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls.flat();
beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(AccessibilityInfo.announceForAccessibility).mockClear();
});
afterEach(() => jest.useRealTimers());

test('a phone reads a failure out once, and again when another attempt has ended so', () => {
  const draw = (props?: Partial<ComponentProps<typeof LoadFailed>>) => (
    <LoadFailed failure={new Error('lost')} onRetry={() => {}} {...props} />
  );
  const text = 'Unknown error, please try again';
  render(draw());
  screen.rerender(draw());
  expect(spoken()).toEqual([text]);
  screen.rerender(draw({ isRetrying: true }));
  expect(spoken()).toHaveLength(1);
  screen.rerender(draw({ isRetrying: false }));
  expect(spoken()).toEqual([text, text]);
});

test('a toast is read out once, though a dialog opens and closes under it', () => {
  let tell = (_text: string) => {};
  const Page = ({ isOpen }: { isOpen: boolean }) => {
    tell = useNotification().successNotification;
    return <BaseModal visible={isOpen} />;
  };
  const initialMetrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 24, left: 0, right: 0, bottom: 0 },
  };
  const draw = (isOpen: boolean) => (
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <ToastContextController>
        <Page isOpen={isOpen} />
      </ToastContextController>
    </SafeAreaProvider>
  );
  render(draw(true));
  act(() => tell('listings:saveSearchModal.success'));
  screen.rerender(draw(false));
  expect(screen.getAllByRole('alert')).toHaveLength(1);
  expect(spoken()).toHaveLength(1);
  // A live region would read it a second time.
  expect(screen.root.findAll(({ props }) => props.accessibilityLiveRegion === 'polite')).toEqual([]);
});
