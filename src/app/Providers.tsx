import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { LoaderOverlayProvider } from '@/mobile-ui-library/loader/LoaderOverlayProvider';
import { ToastContextController } from '@/mobile-ui-library/toast/ToastContextController';
import { windowMetrics } from '@/platform/windowMetrics';
import { PermissionsContextController } from '@/services/permissions/PermissionsContextController';
import { AuthContextController } from '@/services/session/AuthContextController';
import { ApolloProviderApiUrl } from './ApolloProviderApiUrl';
import { RootHooks } from './RootHooks';

/** What every screen stands in. Each may use those around it. */
export const Providers = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={windowMetrics}>
    <LoaderOverlayProvider>
      <ApolloProviderApiUrl>
        <ToastContextController>
          <AuthContextController>
            <PermissionsContextController>
              <RootHooks>{children}</RootHooks>
            </PermissionsContextController>
          </AuthContextController>
        </ToastContextController>
      </ApolloProviderApiUrl>
    </LoaderOverlayProvider>
  </SafeAreaProvider>
);
