/** The browser's calls go without sound and film. */
export const askForCallDevices = async (_callType: string) => {};
