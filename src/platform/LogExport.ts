export type LogRecord = {
  timestamp: number;
  observedTimestamp: number;
  severityNumber: number;
  severityText: string;
  body: string;
  attributes: Record<string, unknown>;
};
export type LogExport = {
  emit: (record: LogRecord) => void;
  /** Settles when no record is on its way any more. */
  flush: () => Promise<void>;
};
export type LogExportSettings = {
  url: string;
  headers: Record<string, string>;
  resource: Record<string, string>;
};
