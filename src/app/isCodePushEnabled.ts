import { Config, isProdEnvironment } from '@/config/Config';

/** Builds made for one occasion in production keep the code that they came with. */
export const isCodePushEnabled = Config.ADHOC_BUILD !== 'true' || !isProdEnvironment();
