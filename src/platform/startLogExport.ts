import type { LogExport, LogExportSettings } from './LogExport';
import { startIsOver } from './startIsOver';

/** The log collector's kit, loaded as one piece after the start. */
export const startLogExport = async (settings: LogExportSettings): Promise<LogExport> => {
  await startIsOver();
  const { createLogExport } = await import('./openTelemetry');
  return createLogExport(settings);
};
