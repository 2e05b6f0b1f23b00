import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import { isRestartHeld } from '@/services/updates/holdRestart';
import { UnsavedChangesGuard } from './UnsavedChangesGuard';
import { useFormUnsavedChanges } from './useFormUnsavedChanges';

const Stack = createNativeStackNavigator();
const Form = ({ isChanged }: { isChanged: boolean }) => {
  useFormUnsavedChanges({ isChanged, validate: async () => true, save: async () => {} });
  return null;
};
const draw = (isChanged: boolean) => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Profile">
        {() => (
          <UnsavedChangesGuard>
            <Form isChanged={isChanged} />
          </UnsavedChangesGuard>
        )}
      </Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

test('an update restarts the app only when nothing typed would be lost', () => {
  const { rerender } = render(draw(false));
  const isHeld = [false, true, false].map((isChanged) => {
    rerender(draw(isChanged));
    return isRestartHeld();
  });
  expect(isHeld).toEqual([false, true, false]);
});
