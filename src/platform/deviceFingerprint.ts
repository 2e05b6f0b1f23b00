/**
 * Where the fraud service's own kit belongs, once it is published as a package: given this session, without the place.
 * Until then there is none. The service reads only what its kit has made.
 */
export const takeDeviceFingerprint = async (_sessionId: string): Promise<string | undefined> => undefined;
