import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Tooltip } from './Tooltip';

const statusBar = 24;
const icon = { x: 100, y: 324, size: 16 };
const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: statusBar, left: 0, right: 0, bottom: 48 },
};

test('on a phone the explanation stands right above its icon, whatever bars the system shows', () => {
  // Jest's stand-in for the native view has its functions there, unlike the type.
  const { measure, measureInWindow } = View.prototype as unknown as Record<string, jest.Mock>;
  const { x, y, size } = icon;
  measure?.mockImplementation((tell) => tell(0, 0, size, size, x, y));
  measureInWindow?.mockImplementation((tell) => tell(x, y - statusBar, size, size));

  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <Tooltip title="Licence" description="From the council" />
    </SafeAreaProvider>,
  );
  fireEvent.press(screen.getByLabelText('Licence'));
  const lowerEdges = screen
    .UNSAFE_getAllByType(View)
    .map(({ props }) => StyleSheet.flatten(props.style)?.bottom);
  expect(lowerEdges).toContain(844 - y + 8);
});
