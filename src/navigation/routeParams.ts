import type {
  AUTH_ROUTE,
  FILTER_ROUTE,
  LISTINGS_ROUTE,
  MENU_ROUTE,
  MY_ACCOUNT_ROUTE,
  ROOT_ROUTE,
  SAVED_ROUTE,
  STREAM_CHAT_ROUTE,
  TAB_ROUTE,
} from './routes';

type Name<TRoutes> = TRoutes[keyof TRoutes];

export type RouteName =
  | Name<typeof ROOT_ROUTE>
  | Name<typeof TAB_ROUTE>
  | Name<typeof FILTER_ROUTE>
  | Name<typeof LISTINGS_ROUTE>
  | Name<typeof SAVED_ROUTE>
  | Name<typeof MY_ACCOUNT_ROUTE>
  | Name<typeof AUTH_ROUTE>
  | Name<typeof MENU_ROUTE>
  | Name<typeof STREAM_CHAT_ROUTE>;

type AnyRoute = { [TName in RouteName]: object | undefined };

// `useNavigation()` knows every route name; a stack's own parameter map says what its screens take.
declare global {
  namespace ReactNavigation {
    interface RootParamList extends AnyRoute {}
  }
}
