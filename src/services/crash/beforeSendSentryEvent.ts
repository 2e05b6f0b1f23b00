import { isSecret, withoutSecrets } from '@/services/logger/withoutSecrets';

// Route parameters carry sign-in tokens and PINs. What was written to the console stands there as a text already; its
// arguments may hold anything, at any size.
const isLeftOut = (name: string) => isSecret(name) || /params$/i.test(name) || name === 'arguments';

/** Every crash event passes here before it leaves the device, and every note for one before native code keeps it. */
export const beforeSendSentryEvent = <TEvent extends object>(event: TEvent): TEvent => {
  // The reporter's own notes stay on the device, and it needs them as they are.
  const { sdkProcessingMetadata, ...sent } = event as { sdkProcessingMetadata?: unknown };
  return {
    ...(withoutSecrets(sent, isLeftOut) as TEvent),
    ...(sdkProcessingMetadata ? { sdkProcessingMetadata } : {}),
  };
};
