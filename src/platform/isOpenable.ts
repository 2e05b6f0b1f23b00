/** Web pages, calls and letters. An address from outside could start any other app, or be a script. */
export const isOpenable = (address: string) => /^(https?|tel|sms|mailto):/i.test(address);
