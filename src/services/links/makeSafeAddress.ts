/** What may be written down of an address: not its query, which can sign somebody in, and nobody's number or e-mail. */
export const makeSafeAddress = (url: string, hidePath: boolean) => {
  const [address = ''] = url.split(/[?#]/);
  if (!hidePath && !/^(tel|sms|mailto):/i.test(address)) return address;
  return address.match(/^[a-z][\w+.-]*:(\/\/[^/]*)?/i)?.[0] ?? '';
};
