import { requireOptionalNativeModule } from 'expo';

/** What native code says of the build. Nothing where the build has no such module. */
export const readNativeBuildConfig = (): Record<string, unknown> => ({
  ...requireOptionalNativeModule<Record<string, unknown>>('BuildConfig'),
});
