/** A refusal that the app knows by its key and may show to the person. */
export class ApiError extends Error {
  name = 'ApiError';

  constructor(
    readonly translationKey: string,
    readonly values: Record<string, unknown> = {},
  ) {
    super(translationKey);
  }
}
