import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { ROOT_ROUTE } from './routes';

/** Whether somebody types, or is over the tabs, where people pay, apply or sign in: what the app does by itself waits. */
export const isOccupied = ({
  getRootState,
}: Pick<NavigationContainerRefWithCurrent<ParamListBase>, 'getRootState'>) => {
  const top = getRootState()?.routes.at(-1)?.name;
  return Keyboard.isVisible() || (top !== undefined && top !== ROOT_ROUTE.MainApp);
};
