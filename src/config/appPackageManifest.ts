import { name, version } from '../../package.json';

export const appPackageManifest = { name, version };
