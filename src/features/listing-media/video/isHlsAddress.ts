/** Whether an address is that of a stream, not of a file. */
export const isHlsAddress = (address: string) => address.toLowerCase().includes('.m3u8');
