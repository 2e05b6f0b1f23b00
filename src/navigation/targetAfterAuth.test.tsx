import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { AUTH_ROUTE, FILTER_ROUTE, LISTINGS_ROUTE, ROOT_ROUTE, TAB_ROUTE } from './routes';
import { targetAfterAuth } from './targetAfterAuth';

const Empty = () => null;

const makeStack = (routes: Record<string, string>) => {
  const { Navigator, Screen } = createNativeStackNavigator();
  return () => (
    <Navigator>
      {Object.values(routes).map((name) => (
        <Screen key={name} name={name} component={Empty} />
      ))}
    </Navigator>
  );
};

const Listings = makeStack(LISTINGS_ROUTE);
const Tab = createBottomTabNavigator();
const Tabs = () => (
  <Tab.Navigator initialRouteName={TAB_ROUTE.Listings}>
    {Object.values(TAB_ROUTE).map((name) => (
      <Tab.Screen key={name} name={name} component={name === TAB_ROUTE.Listings ? Listings : Empty} />
    ))}
  </Tab.Navigator>
);
const screens = {
  [ROOT_ROUTE.MainApp]: Tabs,
  [ROOT_ROUTE.Filters]: makeStack(FILTER_ROUTE),
  [ROOT_ROUTE.Auth]: makeStack(AUTH_ROUTE),
};
const Root = createNativeStackNavigator();

type State = NavigationState | PartialState<NavigationState>;

/** What lies on each other, without the tabs that are out of sight: "MainApp(Listings(ListingsAll, User))". */
const describeState = (state?: State): string => {
  if (!state) return '';
  const routes =
    state.type === 'tab' ? state.routes.slice(state.index, (state.index ?? 0) + 1) : state.routes;
  return routes
    .map(({ name, params, state: nested }) => {
      const own = params && !('screen' in params) && !('state' in params) ? JSON.stringify(params) : '';
      return `${name}${own}${nested ? `(${describeState(nested)})` : ''}`;
    })
    .join(', ');
};

test.each([
  [
    'a profile lies on the feed',
    'User',
    { userId: '1' },
    'MainApp(Listings(ListingsAll, User{"userId":"1"}))',
  ],
  ['the feed takes the parameters itself', 'ListingsAll', { a: 1 }, 'MainApp(Listings(ListingsAll{"a":1}))'],
  ['a tab opens', 'Saved', undefined, 'MainApp(Saved)'],
  [
    'adverts are written elsewhere: the tabs show as they were',
    'AddListing',
    undefined,
    'MainApp(Listings(ListingsAll, Search))',
  ],
  [
    'the filters open on their first screen, without parameters',
    'Filters',
    { a: 1 },
    'MainApp(Listings(ListingsAll, Search)), Filters(MainFilter)',
  ],
])('after the sign-in %s', async (_name, routeName, params, expected) => {
  const container = createNavigationContainerRef();
  render(
    <NavigationContainer ref={container} navigationInChildEnabled>
      <Root.Navigator>
        {Object.entries(screens).map(([name, component]) => (
          <Root.Screen key={name} name={name} component={component} />
        ))}
      </Root.Navigator>
    </NavigationContainer>,
  );
  act(() =>
    container.navigate('MainApp', { screen: 'Listings', params: { screen: 'Search', initial: false } }),
  );
  act(() => container.navigate('Auth', { screen: 'Login' }));

  const target = targetAfterAuth(routeName, params);
  act(() => container.dispatch(StackActions.popTo(target.name, target.params)));
  expect(describeState(container.getRootState())).toBe(expected);
});
