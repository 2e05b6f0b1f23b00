/*
 * Tests the hook behind the profile form against a fake server, with a real Apollo client and
 * cache in between. `link` answers from `record` and `photos`, writes accepted mutations back to
 * them and logs inputs in `sent`, so a test can check both what went out and what is stored.
 * `failing`, `isMediaSlow` and `mockUploads` make requests fail or wait. `draw` renders the hook
 * and returns helpers to edit and save. The tests change these shared variables, so `beforeEach`
 * has to set them anew.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type DocumentNode, print } from 'graphql';
import type { PropsWithChildren } from 'react';
import { Observable } from 'rxjs';
import { ToastContext } from '@/mobile-ui-library/toast/ToastContext';
import { amplitude } from '@/services/analytics/amplitude';
import { fillSelection } from '@/services/session/testing/fillSelection';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { UserDispatchContext, UserStateContext } from '@/services/user/userContexts';
import { setupTranslations } from '@/translations/i18n';
import { FileState, type MediaItem } from '../media/MediaItem';
import { useMyAccountProfileBasics } from './useMyAccountProfileBasics';

setupTranslations('en');
const about = 'a'.repeat(100);
const user = { id: 'ann', about } as MinimalUserFragment;

/** What the server has. */
let record: object;
let photos: string[];
let failing: string[];
let sent: Record<string, unknown>[];
let isMediaSlow: boolean;
/**
 * Set by the link when a slow media query arrives; there is nothing to call before that.
 */
let answerMedia: () => void;
/**
 * Jest lifts `jest.mock` above the imports and refuses outer variables in its factory unless their
 * names start with `mock`. It is read at each upload, so a test can swap it between two saves.
 */
let mockUploads: (name: string) => Promise<string | undefined>;
jest.mock('@/services/uploads/useFileUpload', () => ({
  useFileUpload: () => ({
    uploadFile: async ({ name }: { name: string }) => {
      const fileId = await mockUploads(name);
      // Without an id the upload yields `undefined`, which is how a failed photo looks to the
      // hook.
      return fileId && { fileId };
    },
  }),
}));

const answers: Record<string, (query: DocumentNode) => object> = {
  // Reads `record` when asked, so a refetch sees the updates saved before it.
  GetMinimalUser: (query) => fillSelection(print(query), { me: record }),
  GetUserBreederMedia: () => ({
    getUserBreederMedia: {
      images: photos.map((id) => ({ id, originalImage: `https://images.example/${id}.jpg` })),
      videos: [{ id: 'film', url: 'https://images.example/film', thumbs: '' }],
    },
  }),
  UpdateUser: () => ({ updateUser: { user: null, emailChanged: false } }),
  SetUserBreederMedia: () => ({ setUserBreederMedia: true }),
};

const link = new ApolloLink(
  ({ operationName = '', variables, query }) =>
    new Observable((observer) => {
      // Looks at `failing` when the answer is given, not when the request comes in; the two differ
      // for a media query that is held back.
      const answer = () => {
        const isFailing = failing.includes(operationName);
        // An accepted save changes the stored data before the reply goes out, so a query that
        // follows sees it. A refused one leaves the data as they were.
        if (operationName === 'SetUserBreederMedia' && !isFailing) photos = variables.input.images;
        if (operationName === 'UpdateUser' && !isFailing) record = { ...record, ...variables.input };
        // A refusal is a regular response with `errors`, not a broken connection.
        observer.next(
          isFailing ? { errors: [{ message: 'refused' }] } : { data: answers[operationName]?.(query) },
        );
        observer.complete();
      };
      const isMedia = operationName === 'GetUserBreederMedia';
      // Logged before the answer, so refused requests are in the list too.
      if (variables.input) sent.push({ [operationName]: variables.input });
      if (isMedia && isMediaSlow) answerMedia = answer;
      else answer();
    }),
);

/**
 * An item as it is right after picking: it has a local file but no `fileId`.
 */
const picked = (name: string): MediaItem => ({
  fileType: 'IMAGE',
  fileState: FileState.Selected,
  internalId: name,
  file: { uri: `file:///${name}`, name },
});

/**
 * Each call creates a client with an empty cache, so that no test sees what another one has
 * loaded.
 */
const draw = () => {
  const toasts: string[] = [];
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const toastContext = {
    addToast: ({ content }: { content: unknown }) => toasts.push(String(content)),
    removeToast: () => {},
    removeErrors: () => {},
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>
      <ToastContext value={toastContext}>
        <UserDispatchContext value={() => {}}>
          <UserStateContext value={{ user }}>{children}</UserStateContext>
        </UserDispatchContext>
      </ToastContext>
    </ApolloProvider>
  );
  const { result, unmount } = renderHook(
    () => {
      const basics = useMyAccountProfileBasics(user);
      // react-hook-form reports changes only of the form state that a render has read. Reading
      // both here makes the hook render again when they change.
      const { isDirty, errors } = basics.form.formState;
      return { ...basics, isDirty, errors };
    },
    { wrapper },
  );
  const { form } = result.current;
  // A function, because the list has to be the one of the moment, not that of the first render.
  const images = () => form.getValues('media').images;
  return {
    toasts,
    result,
    unmount,
    form,
    images,
    // Without `shouldDirty` a value set from code would not count as an edit.
    write: (text: string) => act(() => form.setValue('about', text, { shouldDirty: true })),
    pick: (name: string) =>
      act(() => {
        const media = form.getValues('media');
        form.setValue('media', { ...media, images: [...media.images, picked(name)] }, { shouldDirty: true });
      }),
    /** Whether the save told of a failure. */
    submit: async () => {
      // Turns a rejection into a word, so that tests can compare it and `act` doesn't throw.
      let outcome = 'saved';
      await act(() =>
        result.current.onSubmit().catch(() => {
          outcome = 'rejected';
        }),
      );
      return outcome;
    },
  };
};
/**
 * Waits for loading to end, whether with media or with a failure.
 */
const loaded = async () => {
  const profile = draw();
  await waitFor(() => expect(profile.result.current.media.isLoading).toBe(false));
  return profile;
};
const setMedia = (images: string[]) => ({ SetUserBreederMedia: { images, videos: ['film'] } });

beforeEach(() => {
  record = { __typename: 'User', id: 'ann', about };
  photos = ['old'];
  failing = [];
  sent = [];
  isMediaSlow = false;
  mockUploads = async (name) => `id of ${name}`;
  jest.spyOn(amplitude, 'profileUpdated').mockReset();
});

test('media that arrive in a changed form join what was picked, and the text stays', async () => {
  isMediaSlow = true;
  const { write, pick, images, form, result, submit } = draw();
  write('b'.repeat(100));
  pick('new');
  // The stored photo arrives after `new` was picked, yet goes in front of it.
  await act(async () => answerMedia());
  expect(images().map(({ internalId }) => internalId)).toEqual(['old', 'new']);
  expect(form.getValues('about')).toBe('b'.repeat(100));
  await waitFor(() => expect(result.current.isDirty).toBe(true));
  // A save queries the media again and would wait forever if that answer were held back too.
  isMediaSlow = false;
  expect(await submit()).toBe('saved');
  expect(sent).toContainEqual(setMedia(['old', 'id of new']));
  await waitFor(() => expect(result.current.isDirty).toBe(false));
});

test('a save without the stored media asks for them again, and never stores an empty list', async () => {
  failing = ['GetUserBreederMedia'];
  const { write, images, result, submit, toasts } = await loaded();
  write('b'.repeat(100));
  expect(await submit()).toBe('saved');
  // The text went out, but no `SetUserBreederMedia`: the form has no photos at this point, and
  // sending that would delete `old` on the server.
  expect(sent.map((request) => Object.keys(request)[0])).toEqual(['UpdateUser']);
  expect(toasts.at(-1)).toBe('User profile has been updated!');
  expect(result.current.media.failure).toBeDefined();

  // The next save fetches the photos into the form. It still sends only the text, since no photo
  // was edited.
  failing = [];
  write('c'.repeat(100));
  await submit();
  expect(result.current.media.failure).toBeUndefined();
  expect(images().map(({ internalId }) => internalId)).toEqual(['old']);
  expect(sent.map((request) => Object.keys(request)[0])).toEqual(['UpdateUser', 'UpdateUser']);
  await waitFor(() => expect(result.current.isDirty).toBe(false));
});

// The columns are the name, the refused operations, the id that the upload gives and a part of the
// expected toast. In the first row the server refuses nothing, but the upload gives no id.
test.each([
  ['a photo that fails', [], undefined, 'Some of the media'],
  ['a refused text', ['UpdateUser'], 'id of new', 'Unknown'],
  ['a refused order', ['SetUserBreederMedia'], 'id of new', 'Unknown'],
])(
  '%s keeps the form changed, and the next save sends what is missing',
  async (_name, refused, id, toast) => {
    const { write, pick, images, result, submit, toasts } = await loaded();
    write('b'.repeat(100));
    pick('new');
    failing = refused;
    mockUploads = async () => id;
    expect(await submit()).toBe('rejected');
    expect(toasts.join()).toContain(toast);
    expect(toasts.join()).not.toContain('has been updated');
    // The picked item stays in the form under its own `internalId`, with the `fileId` if its
    // upload went through.
    expect(images()[1]).toMatchObject({ internalId: 'new', fileId: id });
    await waitFor(() => expect(result.current.isDirty).toBe(true));

    failing = [];
    const uploads = jest.fn(async () => 'id of new');
    mockUploads = uploads;
    expect(await submit()).toBe('saved');
    // A photo that got its id in the first try isn't uploaded again; only the first row needs
    // another upload.
    expect(uploads).toHaveBeenCalledTimes(id ? 0 : 1);
    expect(photos).toEqual(['old', 'id of new']);
    expect(record).toMatchObject({ about: 'b'.repeat(100) });
    await waitFor(() => expect(result.current.isDirty).toBe(false));
  },
);

test('what is edited while the photos are on their way stays, and a second save waits for the first', async () => {
  const { write, pick, form, result } = await loaded();
  write('c'.repeat(100));
  pick('new');
  let finish = () => {};
  mockUploads = () =>
    new Promise((resolve) => {
      finish = () => resolve('id of new');
    });
  let saves: Promise<void>[] = [];
  // The promise is stored, not awaited: the save can't settle before `finish` is called, so
  // awaiting it here would hang.
  await act(async () => {
    saves = [result.current.onSubmit()];
  });
  expect(form.getValues('media').images[1]?.fileState).toBe(FileState.Uploading);
  write('b'.repeat(100));
  await act(async () => {
    saves.push(result.current.onSubmit());
  });
  // Only the first save has sent its text, the one with `c`. The second waits, and sends `b` once
  // `finish` has let the first one end.
  expect(sent.filter((request) => 'UpdateUser' in request)).toHaveLength(1);
  await act(async () => {
    finish();
    await Promise.all(saves);
  });
  expect(photos).toEqual(['old', 'id of new']);
  expect(form.getValues('about')).toBe('b'.repeat(100));
  expect(sent.filter((request) => 'UpdateUser' in request).at(-1)).toMatchObject({
    UpdateUser: { about: 'b'.repeat(100) },
  });
  await waitFor(() => expect(result.current.isDirty).toBe(false));
});

test('a save leaves alone what another device did to the photos, and a new order is a change', async () => {
  photos = ['a', 'b', 'c'];
  const { form, images, write, result, submit } = await loaded();
  // As if another device had removed `a` and added `d`. The photos weren't edited here, so the
  // save sends the text alone and the form takes over `b, c, d`.
  photos = ['b', 'c', 'd'];
  write('b'.repeat(100));
  expect(await submit()).toBe('saved');
  expect(sent).toEqual([{ UpdateUser: { about: 'b'.repeat(100) } }]);
  expect(images().map(({ internalId }) => internalId)).toEqual(['b', 'c', 'd']);
  await waitFor(() => expect(result.current.isDirty).toBe(false));

  act(() =>
    form.setValue(
      'media',
      { ...form.getValues('media'), images: images().toReversed() },
      { shouldDirty: true },
    ),
  );
  // The new order can't be saved while the server's present list is unknown, so the save is
  // rejected and the form stays changed.
  failing = ['GetUserBreederMedia'];
  expect(await submit()).toBe('rejected');
  await waitFor(() => expect(result.current.isDirty).toBe(true));
  failing = [];
  photos = ['b', 'c', 'd', 'e'];
  expect(await submit()).toBe('saved');
  // The order chosen here comes first, and what was added elsewhere goes to the end: `d, c, b` and
  // then `e`.
  expect(sent.at(-1)).toEqual(setMedia(['d', 'c', 'b', 'e']));
});

test('with the photos of both devices too many, the text is saved and the photos wait for a choice', async () => {
  const { write, pick, images, result, submit } = await loaded();
  write('b'.repeat(100));
  pick('new');
  // Five stored photos and the picked one make six, which is over the limit. The form then shows
  // all six with an error, and only the text is sent.
  photos = ['old', 'a', 'b', 'c', 'd'];
  expect(await submit()).toBe('rejected');
  expect(sent.map((request) => Object.keys(request)[0])).toEqual(['UpdateUser']);
  expect(images()).toHaveLength(6);
  await waitFor(() => expect(result.current.errors.media?.images).toBeDefined());
});

test('whoever leaves while the photos are on their way has them saved, and is told', async () => {
  const { pick, result, toasts, unmount } = await loaded();
  pick('new');
  let finish = () => {};
  mockUploads = () =>
    new Promise((resolve) => {
      finish = () => resolve('id of new');
    });
  let saving: Promise<void> | undefined;
  await act(async () => {
    saving = result.current.onSubmit();
  });
  // The hook is gone before the upload ends, so the save has to finish without it: it still stores
  // the photo and shows the toast.
  unmount();
  finish();
  await saving;
  expect(sent.at(-1)).toEqual(setMedia(['old', 'id of new']));
  expect(toasts).toEqual(['User profile has been updated!']);
});
