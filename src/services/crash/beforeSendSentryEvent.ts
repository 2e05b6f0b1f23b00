import { isSecret, withoutSecrets } from '@/services/logger/withoutSecrets';

// Route parameters carry sign-in tokens and PINs.
const isLeftOut = (name: string) => isSecret(name) || /params$/i.test(name);

/** Every crash event passes here before it leaves the device. */
export const beforeSendSentryEvent = <TEvent extends object>(event: TEvent): TEvent => {
  // The reporter's own notes stay on the device, and it needs them as they are.
  const { sdkProcessingMetadata, ...sent } = event as { sdkProcessingMetadata?: unknown };
  return {
    ...(withoutSecrets(sent, isLeftOut) as TEvent),
    ...(sdkProcessingMetadata ? { sdkProcessingMetadata } : {}),
  };
};
