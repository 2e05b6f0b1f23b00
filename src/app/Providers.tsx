import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

/** What every screen stands in, outermost first. */
export const Providers = ({ children }: PropsWithChildren) => <SafeAreaProvider>{children}</SafeAreaProvider>;
