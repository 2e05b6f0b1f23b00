import { useRoute } from '@react-navigation/native';

/** The parameters of the screen's own route, or an empty record. */
export const useUnwrapParams = <TParams extends object>(): Partial<TParams> =>
  (useRoute().params ?? {}) as Partial<TParams>;
