export class BadRefreshTokenError extends Error {
  name = 'BadRefreshTokenError';
}

export class AuthError extends Error {
  name = 'AuthError';
}

/** The session ended, or another began, while someone waited for an answer that belongs to it. */
export class SessionEndedError extends Error {
  name = 'SessionEndedError';

  constructor() {
    super('The session has ended');
  }
}
