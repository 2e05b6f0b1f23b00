/** Thrown in place of a request that a service without a connection would get much later, or never. */
export class NoConnectionError extends Error {
  override name = 'NoConnectionError';
}
