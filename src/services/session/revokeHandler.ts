type RevokeHandler = () => void | Promise<void>;

let handler: RevokeHandler | undefined;

export const getAccessRevokeHandler = () => handler;

/** What happens when the API says that the account may no longer be used. */
export const setAccessRevokeHandler = (next: RevokeHandler | undefined) => {
  handler = next;
};
