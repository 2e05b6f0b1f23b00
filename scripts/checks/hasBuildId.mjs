import path from 'node:path';
import metroConfig from '../../metro.config.js';

const entry = path.resolve('index.ts');
const graphFor = (platform) => ({
  dependencies: new Map(),
  entryPoints: new Set([entry]),
  transformOptions: { platform, dev: false, minify: false, type: 'module' },
});
const options = {
  createModuleId: () => 0,
  getRunModuleStatement: () => '',
  processModuleFilter: () => true,
  shouldAddToIgnoreList: () => false,
  runBeforeMainModule: [],
  runModule: false,
  projectRoot: process.cwd(),
  serverRoot: process.cwd(),
};

/** Whether a build and its source map name the same id, seen on one without any code of the app. */
export const hasBuildId = async (platform = 'android') => {
  const { code, map } = await metroConfig.serializer.customSerializer(entry, [], graphFor(platform), options);
  const { debugId } = JSON.parse(map);
  return Boolean(debugId) && code.includes(`sentry-dbid-${debugId}`);
};
