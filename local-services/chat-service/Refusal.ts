const codes = { 401: 5, 403: 17, 404: 16 };

/** What the chat client expects of a refused request. */
export class Refusal extends Error {
  constructor(
    readonly status: keyof typeof codes,
    message: string,
  ) {
    super(message);
  }

  toJSON() {
    return { code: codes[this.status], message: this.message, StatusCode: this.status };
  }
}
