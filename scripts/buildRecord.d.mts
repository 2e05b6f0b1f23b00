export const buildRecord: (
  env?: NodeJS.ProcessEnv,
  services?: string,
  standInKey?: string,
) => Record<string, string | number | boolean>;
