import { openAddress } from '@/platform/openAddress';
import { logger } from '@/services/logger/logger';
import { messageOf } from '@/shared-common/messageOf';
import { makeSafeAddress } from './makeSafeAddress';

type Options = {
  errorName?: string;
  /** For addresses whose path is a secret too. */
  hidePath?: boolean;
};

/** Opens an address outside the app and tells whether it opened. Never throws and shows nothing. */
export const openLink = async (
  url: string | null | undefined,
  { errorName = 'OpenLinkError', hidePath = false }: Options = {},
): Promise<boolean> => {
  const address = url ?? '';
  const safeAddress = makeSafeAddress(address, hidePath);
  try {
    if (!address || !(await openAddress(address))) {
      throw new Error(`URL cannot be opened: "${safeAddress}"`);
    }
    return true;
  } catch (error) {
    // The system's own refusal quotes the whole address.
    const message = messageOf(error);
    const safeMessage = address ? message.replaceAll(address, safeAddress) : message;
    logger.recordError(new Error(safeMessage), errorName);
    return false;
  }
};
