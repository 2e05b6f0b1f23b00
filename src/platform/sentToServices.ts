export type Sent = { service: string; operation: string; values: unknown[] };

declare global {
  var sentToServices: Sent[] | undefined;
}

/** Stands in for hosted services in the browser: what they would have got is kept on the page, to be read there. */
export const noteSent = (service: string, operation: string, ...values: unknown[]) => {
  globalThis.sentToServices ??= [];
  globalThis.sentToServices.push({ service, operation, values });
};
