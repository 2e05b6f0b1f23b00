import { Config, isProdEnvironment } from '@/config/Config';
import { isE2EBuild } from './e2eBuild';

/** Builds made for one occasion in production keep the code that they came with. */
export const isCodePushEnabled = !isE2EBuild && (Config.ADHOC_BUILD !== 'true' || !isProdEnvironment());
