/** Web pages, the app stores, calls and letters. The manifest names them too, or Android would deny that they open. */
export const openableSchemes = ['https', 'http', 'market', 'tel', 'sms', 'mailto'];

/** An address from outside could start any other app, or be a script. */
export const isOpenable = (address: string) =>
  openableSchemes.some((scheme) => address.toLowerCase().startsWith(`${scheme}:`));
