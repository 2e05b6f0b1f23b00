import type { LogExport, LogExportSettings } from './LogExport';
import { startIsOver } from './startIsOver';

let hurry = () => {};
const isUrgent = new Promise<void>((resolve) => {
  hurry = resolve;
});

/** The log collector's kit, loaded as one piece after the start. */
export const startLogExport = async (settings: LogExportSettings): Promise<LogExport> => {
  await Promise.race([startIsOver(), isUrgent]);
  const { createLogExport } = await import('./openTelemetry');
  return createLogExport(settings);
};

/** Loads the kit at once, for a run that may not live to see the end of its start. */
export const hurryLogExport = () => hurry();
