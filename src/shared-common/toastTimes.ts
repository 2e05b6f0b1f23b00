/** How long toasts stay, in milliseconds, where their caller names no other time. */
export const toastTimes = { usual: 5000, serverFailure: 10_000 };
