import { Config } from '@/config/Config';

/** What the chat kit tells of a press. */
export type MessagePress = { additionalInfo?: unknown; defaultHandler?: () => void; emitter?: string };

const read = (record: unknown, name: string): unknown =>
  record && typeof record === 'object' ? Reflect.get(record, name) : undefined;

const toText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** As the kit completes an address before it opens it. */
const complete = (address: string) => (/^(\S+:\/\/|mailto:)/.test(address) ? address : `http://${address}`);

const findAddress = ({ emitter, additionalInfo }: MessagePress) =>
  emitter === 'fileAttachment'
    ? toText(read(read(additionalInfo, 'attachment'), 'asset_url'))
    : toText(read(additionalInfo, 'url'));

/** The kit opens an address for these, even where there is none. */
export const leadsOut = ({ emitter = '' }: MessagePress) =>
  ['textLink', 'card', 'fileAttachment'].includes(emitter);

/** The address that such a press would open, if any. */
export const getPressedAddress = (press: MessagePress) => {
  const address = findAddress(press);
  return address && complete(address);
};

/** Where the address leads, without the name that may stand before it to look like another place. */
export const readableAddress = (address: string) =>
  address.replace(/^mailto:/i, '').replace(/^(https?:\/\/)[^/?#\\]*@/i, '$1');

const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};

/** Whether the operator keeps the file, as it does with everything that is attached in the app. */
export const isOwnFile = (address: string) => {
  const origin = originOf(address);
  return origin !== undefined && origin === originOf(Config.CLOUDFRONT_HOSTNAME);
};
