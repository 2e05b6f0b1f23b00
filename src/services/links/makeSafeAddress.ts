/** What may be written down of an address: not its query, which can sign somebody in. */
export const makeSafeAddress = (url: string, hidePath: boolean) => {
  const [address = ''] = url.split(/[?#]/);
  if (!hidePath) return address;
  return address.match(/^[a-z][\w+.-]*:(\/\/[^/]*)?/i)?.[0] ?? '';
};
