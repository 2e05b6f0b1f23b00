import { CommonActions, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/** Ends a picker with what was picked. A second press while it slides away does nothing. */
export const useHandBack = () => {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const { key } = useRoute();

  const once = (act: () => void) => {
    if (!navigation.isFocused()) return;
    act();
    navigation.goBack();
  };
  return {
    handBack: once,
    /** Gives the screen beneath new parameters. */
    handBackParams: (params: object) =>
      once(() => {
        const { routes } = navigation.getState();
        const opener = routes[routes.findIndex((route) => route.key === key) - 1];
        if (opener) navigation.dispatch({ ...CommonActions.setParams(params), source: opener.key });
      }),
  };
};
