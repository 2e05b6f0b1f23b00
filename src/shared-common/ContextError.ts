/** Something was used outside the provider that it belongs to. */
export class ContextError extends Error {
  override name = 'ContextError';
}
