type Options = { i18nVariables?: Record<string, unknown>; timeToLive?: number };

/** Raises toasts: a full string-table key, or a failed GraphQL operation. */
export const useNotification = () => ({
  successNotification: (_key: string, _options?: Options) => {},
  warningNotification: (_key: string, _options?: Options) => {},
  errorNotification: (_key: string, _options?: Options) => {},
  graphqlErrorNotification: (_error: unknown) => {},
});
