import { schemaBuilder } from './schemaBuilder';
import { messageWithParams } from './validationMessage';

const { string } = schemaBuilder;

const address = string().url();
const scheme = /^[a-z][a-z\d+.-]*:\/\//i;
const webScheme = /^https?:\/\//i;
// "https://tel:1@b.com" would call a number once its scheme is gone.
const userPart = /^[^/]*\/\/[^/?#]*@/;

const isHost = (host: string) => host.includes('.') && !/^\.|\.$|\.\./.test(host);

/** The address to open for a website as its owner typed it; nothing for what is none. */
export const toWebsiteUrl = (value?: string | null): string | undefined => {
  const typed = value?.trim().replace(/^\/(?=.)/, '');
  if (!typed || /\s/.test(typed)) return undefined;
  const url = scheme.test(typed) ? typed : `https://${typed}`;
  const isWebsite =
    webScheme.test(url) &&
    address.isValidSync(url) &&
    !userPart.test(url) &&
    isHost(/^https?:\/\/([^/]*)/.exec(url)?.[1] ?? '');
  return isWebsite ? url : undefined;
};

export const websiteValidator = string()
  .notRequired()
  .transform((value) => value ?? undefined)
  .test(
    'is-website',
    messageWithParams('field.websiteIsInvalid'),
    (value) => !value || toWebsiteUrl(value) !== undefined,
  );
