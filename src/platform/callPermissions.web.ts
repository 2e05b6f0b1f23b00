/** The browser's calls go without sound and film. */
export const askForCallPermissions = async (_callType: string) => {};
