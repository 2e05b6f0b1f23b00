import { appPackageManifest } from '@/config/appPackageManifest';
import { appState } from '@/platform/appState';
import { keyValueStore } from '@/platform/keyValueStore';
import { logger } from '@/services/logger/logger';

type UpdateData = {
  /** The version for which the update at the first start has been dealt with. */
  lastMarketingAppVersion: string;
};

const key = 'code-push-update-data-v2';
export const codePushDefaultUpdateData: UpdateData = { lastMarketingAppVersion: '0.0.0' };

let isFirstForeground = true;
const stopWatching = appState.onChange((state) => {
  if (state === 'active') return;
  isFirstForeground = false;
  stopWatching();
});

export const getCodePushUpdateData = async (): Promise<UpdateData> => {
  try {
    const stored = await keyValueStore.getItem(key);
    return { ...codePushDefaultUpdateData, ...(stored && JSON.parse(stored)) };
  } catch (error) {
    logger.recordError(error, 'CodePush get update data error');
    return codePushDefaultUpdateData;
  }
};

export const setCodePushUpdateData = async (data: UpdateData) => {
  try {
    await keyValueStore.setItem(key, JSON.stringify(data));
  } catch (error) {
    logger.recordError(error, 'CodePush set update data error');
  }
};

export const updateCodePushUpdateData = () =>
  setCodePushUpdateData({ lastMarketingAppVersion: appPackageManifest.version });

/** Only the first start of a version waits for an update, and only until the app is left. */
export const isForegroundUpdateNeeded = async () => {
  const { lastMarketingAppVersion } = await getCodePushUpdateData();
  return isFirstForeground && lastMarketingAppVersion !== appPackageManifest.version;
};

let isUpToDate = false;

/** Begun by the entry point, so that most starts are drawn without waiting for the answer. */
export const readUpdateNeed = async () => {
  isUpToDate = !(await isForegroundUpdateNeeded());
};

export const isKnownUpToDate = () => isUpToDate;
