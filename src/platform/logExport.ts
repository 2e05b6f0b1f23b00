import { startIsOver } from './startIsOver';

export type LogRecord = {
  timestamp: number;
  observedTimestamp: number;
  severityNumber: number;
  severityText: string;
  body: string;
  attributes: Record<string, unknown>;
};
export type LogExport = { emit: (record: LogRecord) => void };
type Settings = { url: string; headers: Record<string, string>; resource: Record<string, string> };

/** Sends each record by itself to the log collector. The kit is loaded after the start. */
export const startLogExport = async ({ url, headers, resource }: Settings): Promise<LogExport> => {
  await startIsOver();
  const [{ logs }, { OTLPLogExporter }, { defaultResource, resourceFromAttributes }, sdk] = await Promise.all(
    [
      import('@opentelemetry/api-logs'),
      import('@opentelemetry/exporter-logs-otlp-http'),
      import('@opentelemetry/resources'),
      import('@opentelemetry/sdk-logs'),
    ],
  );
  const provider = new sdk.LoggerProvider({
    resource: defaultResource().merge(resourceFromAttributes(resource)),
    processors: [new sdk.SimpleLogRecordProcessor({ exporter: new OTLPLogExporter({ url, headers }) })],
  });
  logs.setGlobalLoggerProvider(provider);
  const logger = provider.getLogger('default');
  return {
    emit: (record) => {
      logger.emit(record as Parameters<typeof logger.emit>[0]);
      provider.forceFlush().catch(() => {});
    },
  };
};
