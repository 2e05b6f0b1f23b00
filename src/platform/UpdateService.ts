export type InstallMode = 'immediate' | 'onNextResume';
export type SyncSettings = {
  installMode: InstallMode;
  mandatoryInstallMode: InstallMode;
  /** Seconds that the app must have been away before an update is installed on its return. */
  minimumBackgroundDuration?: number;
  /** Asked at such a return. Where it says no, the next one is waited for. */
  mayRestart?: () => boolean;
};
export type SyncStatus = 'upToDate' | 'updateInstalled';
export type UpdateMetadata = { updateId: string | null; createdAt?: string; runtimeVersion: string | null };
export type UpdateService = {
  /** Finds, downloads and installs an update. `beforeRestart` is waited for before the app starts anew. */
  sync: (settings: SyncSettings, beforeRestart?: () => Promise<void>) => Promise<SyncStatus>;
  /** The running update, or nothing for the code that came with the app. */
  getUpdateMetadata: () => UpdateMetadata | undefined;
};
