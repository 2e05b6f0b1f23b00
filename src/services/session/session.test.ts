import { type Device, makeDevice, many, settle, startApp } from './testing/startApp';

let device: Device;
beforeEach(() => {
  device = makeDevice();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

type App = ReturnType<typeof startApp>;

let steps: string[] = [];
const startAnew = () => {
  const app = startApp(device);
  app.registerSessionEndStep(async () => steps.push('push'));
  app.payments.resetPaymentSheetCustomer.mockImplementation(async () => {
    steps.push('payments');
  });
  return app;
};

const storedIn = ({ credentials }: Device) => Object.fromEntries(credentials.entries);

describe('twenty requests at once', () => {
  test.each([
    ['with a token that has run out', -1, () => {}],
    ['with a token that the server refuses', 3600, () => device.api.refuseTokens()],
  ])('%s: one refresh, twenty answers', async (_name, lifetime, spoil) => {
    const { api } = device;
    const app = startApp(device);
    api.lifetime = lifetime;
    await app.startSession(api.issue('ann'));
    api.lifetime = 3600;
    spoil();

    const answers = await many(20, app.askWho);

    expect(answers).toEqual(Array(20).fill('ann'));
    expect(api.count('RegenerateToken')).toBe(1);
    expect(storedIn(device)).toEqual(app.storage.getAuthToken());
  });

  test('of a blocked account: one sign-out, and each caller hears of the refusal', async () => {
    const { api } = device;
    const app = startApp(device);
    const handler = jest.fn(() => app.endSession());
    app.setAccessRevokeHandler(handler);
    await app.startSession(api.issue('ann'));
    api.refusals.CloseMyAccount = 'user.isBlocked';

    const outcomes = await many(10, () =>
      app.closeAccount().catch((error) => error.errors[0].translationKey),
    );

    expect(outcomes).toEqual(Array(10).fill('user.isBlocked'));
    expect(handler).toHaveBeenCalledTimes(1);
    expect(app.records).toEqual(Array(10).fill('UserAccessRevoked'));
  });
});

describe('a refresh', () => {
  test('happens once when the clock makes every token look old', async () => {
    const { api } = device;
    const app = startApp(device);
    api.lifetime = -5000;
    await app.startSession(api.issue('ann'));
    for (const n of [1, 2, 3, 4]) expect(await app.askWho(n)).toBe('ann');
    expect(api.count('RegenerateToken')).toBe(1);
  });

  test('that fails for want of a network keeps the user signed in', async () => {
    const { api } = device;
    const app = startApp(device);
    api.lifetime = -1;
    await app.startSession(api.issue('ann'));
    api.isOffline = true;
    await expect(app.askWho()).rejects.toThrow('Network request failed');
    api.isOffline = false;
    api.refuseTokens();
    expect(await app.askWho(1)).toBe('ann');
  });

  test('whose answer takes a minute leaves the user signed in, at work and at a start', async () => {
    const { api } = device;
    let app = startApp(device);
    api.lifetime = -1;
    await app.startSession(api.issue('ann'));
    api.lifetime = 3600;
    api.refuseTokens();

    const inTunnel = async (job: () => Promise<unknown>) => {
      jest.useFakeTimers();
      const release = api.holdAnswers();
      const outcome = job().catch(() => {});
      await jest.advanceTimersByTimeAsync(60_000);
      release();
      await jest.advanceTimersByTimeAsync(1000);
      jest.useRealTimers();
      await outcome;
    };
    await inTunnel(app.askWho);
    expect(await app.askWho(1)).toBe('ann');

    app = startApp(device);
    expect(await app.askWho(2)).toBeUndefined();
    await inTunnel(app.restoreSession);
    // What the app showed meanwhile was a stranger's.
    expect(app.client.extract()).toEqual({});
    expect(await app.askWho(2)).toBe('ann');
    expect(api.count('RegenerateToken')).toBe(2);
  });

  test.each([
    ['unknown', () => device.api.forgetRefreshTokens()],
    [
      'expired',
      () => {
        device.api.refusals.RegenerateToken = 'token.refreshTokenExpired';
      },
    ],
  ])('with an %s refresh token signs out', async (_name, spoil) => {
    const app = startApp(device);
    await app.startSession(device.api.issue('ann'));
    device.api.refuseTokens();
    spoil();
    await expect(app.askWho()).rejects.toThrow();
    await settle();
    expect(app.storage.getAuthToken()).toBeUndefined();
    expect(storedIn(device)).toEqual({});
  });
});

describe('answers that come after the session', () => {
  test('of a refresh: nobody is signed in again', async () => {
    const { api } = device;
    const app = startApp(device);
    api.lifetime = -1;
    await app.startSession(api.issue('ann'));
    const release = api.holdAnswers();
    const asked = app.askWho().catch((error) => error.name);
    await settle();
    await app.endSession();
    release();
    expect(await asked).toBe('Invariant Violation');
    await settle();
    expect(app.storage.getAuthToken()).toBeUndefined();
    expect(storedIn(device)).toEqual({});
  });

  test('while another user signs in: none reaches a caller, none goes out in the new name', async () => {
    const { api } = device;
    const app = startApp(device);
    api.lifetime = -1;
    await app.startSession(api.issue('ann'));
    api.lifetime = 3600;
    const release = api.holdAnswers();
    // Waits for a new token, then would go out.
    const waiting = app.closeAccount().catch((error) => error.name);
    await settle();
    await app.endSession();
    await app.startSession(api.issue('bob'));
    // Has gone out for Bob, so it is his.
    const present = app.askWho(2);
    release();

    expect(await waiting).toBe('SessionEndedError');
    expect(await present).toBe('bob');
    expect(api.count('CloseMyAccount')).toBe(0);
    expect(JSON.stringify(app.client.extract())).not.toContain('ann');
    expect(storedIn(device)).toEqual(app.storage.getAuthToken());
  });

  test('of a change that was under way: it is not written over the next user’s data', async () => {
    const { api } = device;
    const app = startApp(device);
    await app.startSession(api.issue('ann'));
    const release = api.holdAnswers();
    const change = app.closeAccount().catch((error) => error.name);
    await settle();
    await app.endSession();
    await app.startSession(api.issue('bob'));
    release();
    expect(await change).toBe('SessionEndedError');
  });
});

describe('a device store that refuses', () => {
  test('the pair of a sign-in: signed in for this run alone', async () => {
    const app = startApp(device);
    const onUpdate = jest.fn();
    app.storage.addUpdateEventListener(onUpdate);
    device.credentials.refusals = Number.POSITIVE_INFINITY;
    await app.startSession(device.api.issue('ann'));
    expect(onUpdate).toHaveBeenCalled();
    expect(await app.askWho()).toBe('ann');
    expect(app.records).toEqual(['TokenStorageError']);
    const next = startApp(device);
    await next.restoreSession();
    expect(await next.askWho()).toBeUndefined();
  });

  test('to forget a pair that the server doesn’t know: signed out all the same', async () => {
    const app = startApp(device);
    await app.startSession(device.api.issue('ann'));
    device.api.refuseTokens();
    device.api.forgetRefreshTokens();
    device.credentials.refusals = 1;
    await app.askWho().catch(() => {});
    await settle();
    expect(app.storage.getAuthToken()).toBeUndefined();
    expect(storedIn(device)).toEqual({});
  });

  test('to forget: a sign-out asks it once more', async () => {
    const app = startApp(device);
    await app.startSession(device.api.issue('ann'));
    device.credentials.refusals = 1;
    await app.endSession();
    expect(storedIn(device)).toEqual({});
  });
});

describe('the end of a session', () => {
  test.each([
    ['a refresh token that the server has forgotten', (app: App) => app.askWho().catch(() => {})],
    ['the same, found at a start', () => startAnew().restoreSession()],
    [
      'a blocked account without a screen to leave',
      (app: App) => {
        device.api.refusals.CloseMyAccount = 'user.isBlocked';
        return app.closeAccount().catch(() => {});
      },
    ],
    ['somebody else’s sign-in', (app: App) => app.startSession(device.api.issue('bob'))],
    [
      'somebody else’s sign-in after a start without a network',
      async () => {
        device.api.isOffline = true;
        const app = startAnew();
        await app.restoreSession();
        await app.startSession(device.api.issue('bob'));
      },
    ],
  ])('by %s runs the steps of a sign-out, once', async (_name, end) => {
    const app = startAnew();
    await app.startSession(device.api.issue('ann'));
    device.api.refuseTokens();
    device.api.forgetRefreshTokens();
    steps = [];
    await end(app);
    await settle();
    expect(steps).toEqual(['push', 'payments']);
  });

  test('runs every step, forgets the tokens at once, and fails with the first failure', async () => {
    const app = startApp(device);
    await app.startSession(device.api.issue('ann'));
    const done: string[] = [];
    app.registerSessionEndStep(async () => {
      throw new Error('No calls today');
    });
    app.registerSessionEndStep(async () => {
      done.push(`chat, token ${app.storage.getAuthToken() ? 'held' : 'gone'}`);
    });
    const first = app.endSession();
    const second = app.endSession();
    expect(app.storage.getAuthToken()).toBeUndefined();
    await expect(first).rejects.toThrow('No calls today');
    await expect(second).rejects.toThrow('No calls today');
    expect(done).toEqual(['chat, token held']);
    expect(app.payments.resetPaymentSheetCustomer).toHaveBeenCalledTimes(1);
  });

  test('is over for the next sign-in after five seconds, though a step hangs', async () => {
    const app = startApp(device);
    await app.startSession(device.api.issue('ann'));
    jest.useFakeTimers();
    app.registerSessionEndStep(() => new Promise(() => {}));
    const states: string[] = [];
    app.endSession().then(() => states.push('signed out'));
    const next = app.startSession(device.api.issue('bob')).then(() => states.push('signed in'));
    await jest.advanceTimersByTimeAsync(4900);
    expect(states).toEqual([]);
    await jest.advanceTimersByTimeAsync(200);
    await next;
    jest.useRealTimers();
    expect(states).toEqual(['signed out', 'signed in']);
    expect(await app.askWho()).toBe('bob');
  });
});

test('a silent server is given up after thirty seconds', async () => {
  const app = startApp(device);
  jest.useFakeTimers();
  device.api.holdAnswers();
  const outcome = app.askWho().catch((error) => error.name);
  await jest.advanceTimersByTimeAsync(30_100);
  jest.useRealTimers();
  expect(await outcome).toBe('TimeoutError');
});

test('an answer that the app was away for is still waited for on the return', async () => {
  const app = startApp(device);
  jest.useFakeTimers();
  const answer = device.api.holdAnswers();
  const outcome = app.askWho();
  await jest.advanceTimersByTimeAsync(1000);
  // No timer runs meanwhile; all that are due do on the return.
  jest.setSystemTime(Date.now() + 600_000);
  await jest.advanceTimersByTimeAsync(30_000);
  answer();
  jest.useRealTimers();
  expect(await outcome).toBeUndefined();
});
