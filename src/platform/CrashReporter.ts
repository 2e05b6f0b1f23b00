import type { GestureResponderEvent } from 'react-native';

export type CrashReporterOptions = {
  dsn: string;
  enabled?: boolean;
  environment: string;
  release: string;
  dist: string;
  beforeSend: <TEvent extends object>(event: TEvent) => TEvent;
  /** For the notes on what came before, which native code gets as soon as they are made. */
  beforeBreadcrumb: <TNote extends object>(note: TNote) => TNote;
  appHangTimeoutInterval: number;
  sampleRate: number;
  tags: Record<string, string>;
};
export type CrashReporter = {
  init: (options: CrashReporterOptions) => void;
  /** The options in use. Changing `enabled` and `dsn` ends reporting. */
  getOptions: () => { enabled?: boolean; dsn?: string } | undefined;
  close: () => void;
  /** An error that the app has caught. */
  report: (error: unknown) => void;
  setUser: (user: { id: string }) => void;
  /** Ends the app as a fault of native code would. */
  nativeCrash: () => void;
  /** Its reports tell what was touched before. */
  noteTouch: (event: GestureResponderEvent) => void;
  registerNavigationContainer: (container: unknown) => void;
};
