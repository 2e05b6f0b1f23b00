import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet } from 'react-native';
import { KeyboardRoom } from './KeyboardRoom';

const windowHeight = 800;
const systemBars = 72;

/** Android tells where the room above the keyboard ends; once it has gone, less the system's bars. */
const keyboard = (event: string, screenY: number) =>
  act(async () => {
    DeviceEventEmitter.emit(event, { endCoordinates: { screenX: 0, screenY, width: 400, height: 0 } });
  });

const roomBelow = () => {
  const tree = screen.toJSON();
  return Array.isArray(tree) ? undefined : StyleSheet.flatten(tree?.props.style).paddingBottom;
};

test('the window shrinks for the keyboard, each time, and is whole again afterwards', async () => {
  render(<KeyboardRoom>{null}</KeyboardRoom>);
  await act(async () => {
    fireEvent(screen.root, 'layout', {
      persist: () => {},
      nativeEvent: { layout: { x: 0, y: 0, width: 400, height: windowHeight } },
    });
  });
  for (let times = 0; times < 2; times++) {
    await keyboard('keyboardDidShow', 500);
    expect(roomBelow()).toBe(300);
    await keyboard('keyboardDidHide', windowHeight - systemBars);
    expect(roomBelow()).toBe(0);
  }
});
