import { type AnyValueMap, logs } from '@opentelemetry/api-logs';
import { OTLPLogExporter } from '@opentelemetry/exporter-logs-otlp-http';
import { defaultResource, resourceFromAttributes } from '@opentelemetry/resources';
import { LoggerProvider, SimpleLogRecordProcessor } from '@opentelemetry/sdk-logs';
import type { LogExport, LogExportSettings } from './LogExport';

/** Sends each record by itself, at once. */
export const createLogExport = ({ url, headers, resource }: LogExportSettings): LogExport => {
  const exporter = new OTLPLogExporter({ url, headers });
  const provider = new LoggerProvider({
    resource: defaultResource().merge(resourceFromAttributes(resource)),
    processors: [new SimpleLogRecordProcessor({ exporter })],
  });
  logs.setGlobalLoggerProvider(provider);
  const logger = provider.getLogger('default');
  return {
    emit: ({ attributes, ...record }) => {
      // Whatever has no place in a record is left out by the kit itself.
      logger.emit({ ...record, attributes: attributes as AnyValueMap });
      provider.forceFlush().catch(() => {});
    },
    flush: async () => {
      await provider.forceFlush();
      await exporter.forceFlush();
    },
  };
};
