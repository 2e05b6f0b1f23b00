import { CommonActions, useNavigation } from '@react-navigation/native';
import { FILTER_ROUTE } from '@/navigation/routes';
import type { FiltersParams } from './FiltersParams';

type SubScreen = Exclude<keyof FiltersParams, typeof FILTER_ROUTE.Main>;

export const useFiltersNavigation = () => {
  const navigation = useNavigation();
  return {
    open: <TScreen extends SubScreen>(screen: TScreen, params: FiltersParams[TScreen]) =>
      navigation.dispatch(CommonActions.navigate(screen, params)),
    /** Without `pop` a second panel would be put on top of the first. */
    backToFilters: () => navigation.navigate(FILTER_ROUTE.Main, { category: undefined }, { pop: true }),
  };
};
