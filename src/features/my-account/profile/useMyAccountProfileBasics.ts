import { useApolloClient } from '@apollo/client/react';
import { equal } from '@wry/equality';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { MediaUploadError } from '@/services/uploads/MediaUploadError';
import { waitUntilOnline } from '@/services/uploads/waitForBrowserOnline';
import { isBreederOrFeaturedBreeder } from '@/services/user/isBreeder';
import { GetUserBreederMediaDocument, type MinimalUserFragment } from '@/services/user/user.generated';
import { useUser } from '@/services/user/useUser';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { marketplace } from '@/sites';
import { trimTexts } from '../form/trimTexts';
import { useFormWithSavedValues } from '../form/useFormWithSavedValues';
import { type MediaValue, noMedia } from '../media/MediaItem';
import { updateMediaWithChanges } from '../media/mediaOperations';
import { filterUploadedMedia } from '../media/mediaStates';
import { mergeMedia, recogniseMedia } from '../media/mergeMedia';
import { useUploadBreederMedia } from '../media/useUploadBreederMedia';
import { profileAboutSectionAddedAmplitudeEvent, profileUpdatedAmplitudeEvent } from './profileEvents';
import { type ProfileValues, toMediaValue, toProfileTexts, toUpdateUserInput } from './profileValues';
import { UserBreederProfileSchema } from './UserBreederProfileSchema';

const resolver = validationResolverFactory<ProfileValues>(UserBreederProfileSchema);

const onServer = ({ images, videos }: MediaValue): MediaValue => ({
  images: images.filter(filterUploadedMedia),
  videos: videos.filter(filterUploadedMedia),
});
const isOnServer = ({ images, videos }: MediaValue) => [...images, ...videos].every(filterUploadedMedia);

/** The texts, switches and photos of the public profile. Its form and a running save outlive their fields. */
export const useMyAccountProfileBasics = (user: MinimalUserFragment) => {
  const notification = useNotification();
  const client = useApolloClient();
  const { updateUser } = useUser({ update: { onError: notification.graphqlErrorNotification } });
  const texts = toProfileTexts(user, marketplace.breederDirectory);
  const [isSubmitting, setIsSubmitting] = useState(false);
  // What was seen before stands there at once, until the server has told what it holds now.
  const [seenMedia] = useState(() => {
    const seen = client.readQuery({ query: GetUserBreederMediaDocument });
    return seen ? toMediaValue(seen) : noMedia;
  });
  const { form, isChanged, setSaved, getSaved } = useFormWithSavedValues<ProfileValues>({
    resolver,
    defaultValues: { ...texts, media: seenMedia },
    stored: texts,
    isSaving: isSubmitting,
  });
  const { getValues, setValue, trigger, formState } = form;
  const { errors } = formState;
  const [isLoadingMedia, setIsLoadingMedia] = useState(true);
  const [mediaFailure, setMediaFailure] = useState<unknown>();
  const areMediaKnown = useRef(false);
  const aboutAtLoad = useRef(user.about);
  const running = useRef<Promise<void>>(undefined);

  const uploadBreederMedia = useUploadBreederMedia({
    notification,
    waitUntilOnline,
    // For the next opening, which asks again.
    refetchBreederMedia: () => fetchMedia().catch(() => undefined),
    modifyMedia: (changed) =>
      setValue('media', updateMediaWithChanges(getValues('media'), changed), { shouldDirty: true }),
  });

  const fetchMedia = async () => {
    const { data } = await client.query({ query: GetUserBreederMediaDocument, fetchPolicy: 'network-only' });
    return toMediaValue(data ?? {});
  };
  /** Takes over the server's list, and does to it what was changed here. */
  const followMedia = (fetched: MediaValue) => {
    const now = getValues('media');
    const stored = recogniseMedia(fetched, now);
    setValue('media', mergeMedia({ before: getSaved().media, now, stored }));
    setSaved({ media: stored });
    areMediaKnown.current = true;
    setMediaFailure(undefined);
  };
  const showMedia = () => {
    fetchMedia()
      // A save may have brought a newer list meanwhile.
      .then((fetched) => areMediaKnown.current || followMedia(fetched))
      .catch((error) => {
        setMediaFailure(error);
        notification.graphqlErrorNotification(error);
      })
      .finally(() => setIsLoadingMedia(false));
  };
  const showFirst = useEffectEvent(showMedia);
  useEffect(() => showFirst(), []);

  const noteFirstAbout = (about: string) => {
    if (aboutAtLoad.current?.trim() || !about.trim()) return;
    profileAboutSectionAddedAmplitudeEvent();
    aboutAtLoad.current = about;
  };

  const save = async () => {
    trimTexts(form);
    // Without the stored media, saving the form's lists would undo what another device has saved.
    const refusal = await fetchMedia().then(followMedia, (error: unknown) => ({ error }));
    if (!(await trigger('media'))) throw new MediaUploadError('Too many photos or videos');
    const { media, ...submitted } = getValues();
    noteFirstAbout(submitted.about);

    const [update, upload] = await Promise.allSettled([
      updateUser({ variables: { input: toUpdateUserInput(submitted, user) } }),
      refusal ? media : uploadBreederMedia(media),
    ]);
    if (update.status === 'rejected') throw update.reason;
    if (upload.status === 'rejected') throw upload.reason;
    setSaved({ ...submitted, media: refusal ? getSaved().media : onServer(upload.value) });
    profileUpdatedAmplitudeEvent({ isBreeder: isBreederOrFeaturedBreeder(user) });
    if (refusal ? !equal(media, getSaved().media) : !isOnServer(upload.value)) {
      if (refusal) notification.graphqlErrorNotification(refusal.error);
      throw new MediaUploadError('Some photos or videos are not uploaded');
    }
    notification.successNotification('myAccount:profile.userBreederProfileHasBeenUpdated');
  };

  /** Saves what the form holds. Rejects when some of it isn't saved; the user has been told. */
  const onSubmit = async () => {
    if (running.current) {
      // Its photos are still on their way: another pass would store the list without them.
      await running.current.catch(() => {});
      if (!isChanged()) return;
    }
    setIsSubmitting(true);
    running.current = save().finally(() => {
      running.current = undefined;
      setIsSubmitting(false);
    });
    await running.current;
  };

  return {
    form,
    isLoadingMedia,
    /** Why the stored photos aren't there. Without it a failure would read as "no photos". */
    mediaFailure,
    retryMedia: () => {
      notification.removeErrors();
      setIsLoadingMedia(true);
      showMedia();
    },
    loading: isLoadingMedia || isSubmitting,
    shouldDisableSubmit: Boolean(errors.about || errors.media || errors.profileName),
    onSubmit,
    handleSubmit: async () => {
      if (await trigger()) await onSubmit().catch(() => {});
    },
  };
};
