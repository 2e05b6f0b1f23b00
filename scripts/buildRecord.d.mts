export const buildRecord: (
  env?: NodeJS.ProcessEnv,
  services?: string,
) => Record<string, string | number | boolean>;
