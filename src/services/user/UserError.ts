/** An account action that was refused. */
export class UserError extends Error {
  name = 'UserError';
}
