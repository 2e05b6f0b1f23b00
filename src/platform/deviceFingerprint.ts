/**
 * Nothing yet: the fraud service reads only what its own kit has made, and that isn't published as a package. Once it
 * is, call it here with this session's id, and with its reading of the device's position switched off.
 */
export const takeDeviceFingerprint = async (_sessionId: string): Promise<string | undefined> => undefined;
