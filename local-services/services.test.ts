import assert from 'node:assert/strict';
import { test } from 'node:test';
import { answers } from './marketplace-api/answers';
import { makeServices } from './services';

type Result<Data> = {
  data: Data | null;
  errors?: { translationKey: string; message: string }[];
};

const start = (site = 'brindlewick') => {
  const { answer } = makeServices(site);
  const send = async (request: Request) => {
    const response = await answer(request);
    assert(response, 'an answer');
    return response;
  };
  const ask = (path: string, body?: object, headers: Record<string, string> = {}) =>
    send(
      new Request(`http://localhost${path}`, {
        method: body ? 'POST' : 'GET',
        headers: { 'content-type': 'application/json', ...headers },
        body: body && JSON.stringify(body),
      }),
    );
  const run = async <Data>(query: string, variables = {}, authorization = ''): Promise<Result<Data>> =>
    (await ask('/api/graphql', { query, variables }, authorization ? { authorization } : {})).json();
  return { ask, run, send };
};

const search = `query ($input: GetListingsForSearchInput!) {
  getListingsForSearch(input: $input) {
    metadata { total totalPages }
    regularListings {
      category
      attributes { key value }
      generalInformation { price { amount } }
      locationV3 { postalTown adminRegion1 }
      searchLocationDistance { kilometers }
    }
  }
}`;

type Card = {
  category: string;
  attributes: { key: string; value: string }[];
  generalInformation: { price: { amount: number } };
  locationV3: { postalTown: string; adminRegion1: string };
  searchLocationDistance: { kilometers: number } | null;
};
type Found = { getListingsForSearch: { metadata: { total: number }; regularListings: Card[] } };

const attribute = ({ attributes }: Card, key: string) =>
  attributes.find((candidate) => candidate.key === key)?.value;

const breed = 'pets.dogs.breed.cockapoo';
const searches: [name: string, filters: object, fits: (listing: Card) => boolean][] = [
  ['a category', { category: 'pets.dogs' }, ({ category }) => category === 'pets.dogs'],
  [
    'a price range',
    { price_value: { gte: 500, lte: 800 } },
    ({ generalInformation: { price } }) => price.amount >= 500 && price.amount <= 800,
  ],
  [
    'one of several breeds',
    { attributes: [{ key: 'breed', value: [breed] }] },
    (listing) => attribute(listing, 'breed') === breed,
  ],
  [
    'females in the litter',
    { attributes: [{ key: 'numberOfFemales', integer: { gt: 0 } }] },
    (listing) => Number(attribute(listing, 'numberOfFemales')) > 0,
  ],
  [
    'an age',
    { attributes: [{ key: 'dateOfBirth', ages: [{ lte: { value: 90, unit: 'DAY' } }] }] },
    (listing) => Date.now() - Number(attribute(listing, 'dateOfBirth')) < 91 * 86_400_000,
  ],
  [
    'a town and its surroundings',
    { searchLocationV3: { urlTree: '/united-kingdom/england/somerset/frome/', radius: 80 } },
    ({ searchLocationDistance }) =>
      searchLocationDistance !== null && searchLocationDistance.kilometers <= 80,
  ],
  [
    'a region',
    { searchLocationV3: { urlTree: '/united-kingdom/scotland/' } },
    ({ locationV3 }) => locationV3.adminRegion1 === 'Scotland',
  ],
  [
    'a place without one of its regions',
    {
      searchLocationV3: {
        urlTree: '/united-kingdom/',
        exclude: [{ adminRegion1: 'England', adminRegion2: [] }],
      },
    },
    ({ locationV3 }) => locationV3.adminRegion1 !== 'England',
  ],
];

for (const [name, filters, fits] of searches) {
  test(`a search for ${name} finds only what fits`, async () => {
    const { data } = await start().run<Found>(search, {
      input: { filters, pagination: { page: 1, size: 900 } },
    });
    assert(data);
    const { regularListings, metadata } = data.getListingsForSearch;
    assert(metadata.total > 0 && metadata.total < 640, `${metadata.total} found`);
    assert(regularListings.every(fits));
  });
}

const login =
  'mutation ($email: String!) { login(email: $email, password: "Demo1234!") { accessToken { token } refreshToken { token } } }';
const refresh =
  'mutation ($token: String!) { regenerateToken(refreshToken: $token) { accessToken { token } } }';
const me = '{ me { contactDetails { email } } }';
type Pair = { accessToken: { token: string }; refreshToken: { token: string } };

test('a session lives on single-use refresh tokens and ends when the person is blocked', async () => {
  const { ask, run } = start();
  const { data } = await run<{ login: Pair }>(login, { email: 'buyer@demo.example' });
  assert(data);
  const { accessToken, refreshToken } = data.login;
  assert.deepEqual((await run(me, {}, accessToken.token)).data, {
    me: { contactDetails: { email: 'buyer@demo.example' } },
  });
  assert((await run(refresh, refreshToken)).data);
  assert.equal((await run(refresh, refreshToken)).errors?.[0]?.translationKey, 'token.refreshTokenNotExists');

  await ask('/control', { clock: '+1h' });
  assert.equal(
    (await run(me, {}, accessToken.token)).errors?.[0]?.translationKey,
    'authenticate.invalidToken',
  );
  await ask('/control', { clock: 'now', person: { email: 'buyer@demo.example', status: 'Blocked' } });
  const refused = await run(me, {}, accessToken.token);
  assert.equal(refused.errors?.[0]?.translationKey, 'authenticate.yourAccountHasBeenBlocked');
});

test('a new person confirms the address before signing in, and the link serves once', async () => {
  const { ask, run } = start();
  const input = {
    email: 'new@demo.example',
    password: 'Demo1234!',
    type: 'Individual',
    firstName: 'Nell',
    lastName: 'Ash',
    receiveNewsletter: false,
  };
  const { errors } = await run(
    'mutation ($input: RegisterUserInput!) { registerUser(input: $input) { email } }',
    {
      input,
    },
  );
  assert.equal(errors, undefined);
  assert.equal((await run(login, input)).errors?.[0]?.translationKey, 'user.notActive');

  const { messages } = await (await ask('/control')).json();
  const token = messages[0].link.split('/').at(-2);
  const activate = 'mutation ($token: String!) { activateUser(token: $token) }';
  assert.deepEqual((await run(activate, { token })).data, { activateUser: true });
  assert.equal((await run(activate, { token })).errors?.[0]?.translationKey, 'user.actionTokenExpired');
  assert((await run(login, input)).data);
});

test('an uploaded picture can be fetched under the address that the API gives', async () => {
  const { ask, run, send } = start();
  const { data } = await run<{ login: Pair }>(login, { email: 'breeder@demo.example' });
  const token = data?.login.accessToken.token;
  const prepared = await run<{
    createUploadForm: { mediaId: string; form: { url: string; fields: object } };
  }>(
    'mutation { createUploadForm(input: { uploadType: PROFILE_PICTURE, contentType: "image/png" }) { mediaId form { url fields } } }',
    {},
    token,
  );
  assert(prepared.data);
  const { mediaId, form } = prepared.data.createUploadForm;
  const body = new FormData();
  for (const [name, value] of Object.entries(form.fields)) body.append(name, value);
  body.append('file', new Blob(['picture'], { type: 'image/png' }), 'me.png');
  assert.equal((await send(new Request(form.url, { method: 'POST', body }))).status, 204);

  const confirm = 'mutation ($id: ID!) { confirmFileUpload(input: { mediaId: $id }) { fileUrl } }';
  const confirmed = await run<{ confirmFileUpload: { fileUrl: string } }>(confirm, { id: mediaId }, token);
  const picture = await ask(new URL(confirmed.data?.confirmFileUpload.fileUrl ?? '').pathname);
  assert.equal(await picture.text(), 'picture');
});

test('an operation without an answer fails with its name', async (context) => {
  const { me } = answers;
  context.after(() => Object.assign(answers, { me }));
  delete answers.me;
  const { errors } = await start().run('{ me { id } }');
  assert.match(errors?.[0]?.message ?? '', /"me"/);
});

test('every site has its adverts', async () => {
  for (const site of ['brindlewick', 'kestova', 'zelmora', 'quarvit', 'olvane', 'dravenmoor']) {
    const { data, errors } = await start(site).run<Found>(search, { input: {} });
    assert.equal(errors, undefined);
    assert((data?.getListingsForSearch.metadata.total ?? 0) >= 600, site);
  }
});
