import { type BuildRecord, readBuildRecord } from '@/platform/buildRecord';
import { keyValueStore } from '@/platform/keyValueStore';
import { readNativeBuildConfig } from '@/platform/nativeBuildConfig';

export type ConfigRecord = Omit<BuildRecord, 'CONFIG_OVERRIDES'>;

const CURRENT_CONFIG_NAME_KEY = 'config--current-config-name';

const { CONFIG_OVERRIDES, ...builtRecord } = readBuildRecord();

/** Everything that is fixed when the app is built. */
export const Config: ConfigRecord = { ...readNativeBuildConfig(), ...builtRecord };

const buildEnvironment = Config.ENVIRONMENT;
export const originalConfigName = `${Config.TARGET_DOMAIN}-${Config.ENVIRONMENT}`;

/** The servers that a build for testing can be pointed at, by name; its own is the way back. */
export const configOverrides: Readonly<Record<string, Partial<ConfigRecord>>> = {
  [originalConfigName]: {},
  ...JSON.parse(CONFIG_OVERRIDES),
};
export const availableConfigs = Object.keys(configOverrides);

let currentConfigName = originalConfigName;
export const getCurrentConfigName = () => currentConfigName;

/** Takes effect at the next start. */
export const setCurrentConfigName = async (name: string) => {
  currentConfigName = name;
  await keyValueStore.setItem(CURRENT_CONFIG_NAME_KEY, name);
};

export const shouldAllowEnvironmentChange = () => buildEnvironment !== 'production';
export const isProdEnvironment = () => Config.ENVIRONMENT === 'production';

/** Puts the chosen server's settings over those of the build. Rejects when the choice can't be read. */
export const prepareConfig = async () => {
  if (!shouldAllowEnvironmentChange()) return;
  const name = await keyValueStore.getItem(CURRENT_CONFIG_NAME_KEY);
  if (!name || !Object.hasOwn(configOverrides, name)) return;
  currentConfigName = name;
  Object.assign(Config, configOverrides[name]);
};
