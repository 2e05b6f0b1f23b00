import { useApolloClient } from '@apollo/client/react';
import { equal } from '@wry/equality';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { readAnew } from '@/services/session/readAnew';
import { MediaUploadError } from '@/services/uploads/MediaUploadError';
import { waitUntilOnline } from '@/services/uploads/waitForBrowserOnline';
import { GetUserBreederMediaDocument } from '@/services/user/user.generated';
import type { useFormWithSavedValues } from '../form/useFormWithSavedValues';
import { type MediaValue, noMedia } from '../media/MediaItem';
import { updateMediaWithChanges } from '../media/mediaOperations';
import { filterUploadedMedia } from '../media/mediaStates';
import { mergeMedia, recogniseMedia } from '../media/mergeMedia';
import { useUploadBreederMedia } from '../media/useUploadBreederMedia';
import { type ProfileValues, toMediaValue } from './profileValues';

/** What was seen before stands there at once, until the server has told what it holds now. */
export const useSeenMedia = () => {
  const client = useApolloClient();
  const [seen] = useState(() => client.readQuery({ query: GetUserBreederMediaDocument }));
  return seen ? toMediaValue(seen) : noMedia;
};

const onServer = ({ images, videos }: MediaValue): MediaValue => ({
  images: images.filter(filterUploadedMedia),
  videos: videos.filter(filterUploadedMedia),
});

type Options = Pick<
  ReturnType<typeof useFormWithSavedValues<ProfileValues>>,
  'form' | 'getSaved' | 'setSaved' | 'forget'
> & {
  notification: ReturnType<typeof useNotification>;
};

/** Keeps the form's photos and films in step with the server, where other devices change them too. */
export const useProfileMedia = ({ form, getSaved, setSaved, forget, notification }: Options) => {
  const { getValues, setValue, trigger } = form;
  const client = useApolloClient();
  const [isLoading, setIsLoading] = useState(true);
  const [failure, setFailure] = useState<unknown>();
  const areKnown = useRef(false);
  /** As the server last told, which is more than the form knows after a lost answer. */
  const known = useRef(getValues('media'));
  const [uploaded] = useState(() => new Set<string>());

  const fetchMedia = async () => toMediaValue((await readAnew(client, GetUserBreederMediaDocument)) ?? {});
  const setKnown = (media: MediaValue) => {
    known.current = media;
    setSaved({ media });
  };
  /** Takes over the server's list, and does to it what was changed here. */
  const follow = (fetched: MediaValue) => {
    const now = getValues('media');
    const stored = recogniseMedia(fetched, now);
    setValue('media', mergeMedia({ before: known.current, now, stored }, uploaded));
    setKnown(stored);
    areKnown.current = true;
    setFailure(undefined);
  };
  const show = () => {
    fetchMedia()
      // A save may have brought a newer list meanwhile.
      .then((fetched) => areKnown.current || follow(fetched))
      .catch((error) => {
        setFailure(error);
        notification.graphqlErrorNotification(error);
      })
      .finally(() => setIsLoading(false));
  };
  const showFirst = useEffectEvent(show);
  useEffect(() => showFirst(), []);

  const upload = useUploadBreederMedia({
    notification,
    waitUntilOnline,
    // For the next opening, which asks again.
    refetchBreederMedia: () => fetchMedia().catch(() => undefined),
    modifyMedia: (changed) => {
      for (const { fileId } of [...(changed.images ?? []), ...(changed.videos ?? [])])
        if (fileId) uploaded.add(fileId);
      setValue('media', updateMediaWithChanges(getValues('media'), changed), { shouldDirty: true });
    },
  });

  return {
    isLoading,
    /** Why the stored photos aren't there. Without it a failure would read as "no photos". */
    failure,
    retry: () => {
      notification.removeErrors();
      setIsLoading(true);
      show();
    },
    /** Rejects when some of them aren't stored; the user has been told. */
    save: async () => {
      try {
        // The list as it was at opening would undo what another device has saved since.
        follow(await fetchMedia());
      } catch (error) {
        if (equal(getValues('media'), getSaved().media)) return;
        notification.graphqlErrorNotification(error);
        throw error;
      }
      if (!(await trigger('media'))) throw new MediaUploadError('Too many photos or videos');
      const media = getValues('media');
      if (equal(media, known.current)) return;
      forget({ media });
      const sent = await upload(media);
      const arrived = onServer(sent);
      setKnown(arrived);
      if (!equal(sent, arrived)) throw new MediaUploadError('Some photos or videos are not uploaded');
    },
  };
};
