import { fillSelection } from './fillSelection';

type Request = { operation: string; authorization?: string };
type Answer = { data?: Record<string, unknown>; errors?: Record<string, unknown>[] };

const base64url = (value: object) => btoa(JSON.stringify(value)).replaceAll('=', '');
const refusal = (translationKey: string): Answer => ({ errors: [{ message: 'Refused', translationKey }] });

/** An API with short-lived access tokens and refresh tokens that work once. Put `fetch` in place of the real one. */
export class StandInApi {
  requests: Request[] = [];
  isOffline = false;
  /** Seconds until a new access token says it expires. */
  lifetime = 3600;
  /** What an operation is refused with, by its name. */
  refusals: Record<string, string> = {};
  /** What every user says of themselves. */
  about = 'Hello';
  private issued = 0;
  private access = new Map<string, string>();
  private refresh = new Map<string, string>();
  private gate: Promise<void> = Promise.resolve();

  issue(id: string) {
    this.issued += 1;
    const exp = Math.floor(Date.now() / 1000) + this.lifetime;
    const token = `head.${base64url({ id, exp, n: this.issued })}.sign`;
    const refreshToken = `refresh-${this.issued}`;
    this.access.set(token, id);
    this.refresh.set(refreshToken, id);
    return { token, refreshToken };
  }

  /** From now on the API refuses the access tokens that it has issued. */
  refuseTokens() {
    this.access.clear();
  }

  forgetRefreshTokens() {
    this.refresh.clear();
  }

  /** Keeps all answers back until the returned function is called. */
  holdAnswers() {
    let release = () => {};
    this.gate = new Promise((resolve) => {
      release = resolve;
    });
    return () => release();
  }

  count(operation: string) {
    return this.requests.filter((request) => request.operation === operation).length;
  }

  fetch = async (_address: unknown, init: RequestInit = {}) => {
    const { operationName, variables, query } = JSON.parse(String(init.body));
    const { authorization } = init.headers as Record<string, string>;
    this.requests.push({ operation: operationName, authorization });
    if (this.isOffline) throw new TypeError('Network request failed');
    // The server has done its work, also when the answer comes late.
    const answer = this.answer(operationName, variables, query, authorization);
    await new Promise<void>((resolve, reject) => {
      this.gate.then(resolve);
      init.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
    });
    return {
      status: 200,
      headers: { get: () => 'application/json' },
      text: async () => JSON.stringify(answer),
    } as unknown as Response;
  };

  private answer(
    operation: string,
    variables: Record<string, string>,
    query: string,
    authorization = '',
  ): Answer {
    const refused = this.refusals[operation];
    if (refused) return refusal(refused);
    if (operation === 'RegenerateToken') return this.regenerate(variables.refreshToken ?? '');
    const id = this.access.get(authorization);
    if (authorization && !id) return refusal('authenticate.invalidToken');
    const me = id ? { __typename: 'User', id, about: this.about } : null;
    const updateUser = { __typename: 'UpdateUserResult', user: me, emailChanged: false };
    return { data: fillSelection(query, { me, updateUser, closeMyAccount: true }) };
  }

  private regenerate(refreshToken: string): Answer {
    const id = this.refresh.get(refreshToken);
    if (!id) return refusal('token.refreshTokenNotExists');
    this.refresh.delete(refreshToken);
    const pair = this.issue(id);
    return {
      data: {
        regenerateToken: {
          accessToken: { token: pair.token },
          refreshToken: { token: pair.refreshToken },
        },
      },
    };
  }
}
