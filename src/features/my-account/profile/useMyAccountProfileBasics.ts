import { useRef, useState } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { MediaUploadError } from '@/services/uploads/MediaUploadError';
import { isBreederOrFeaturedBreeder } from '@/services/user/isBreeder';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { useUser } from '@/services/user/useUser';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { marketplace } from '@/sites';
import { trimTexts } from '../form/trimTexts';
import { useFormWithSavedValues } from '../form/useFormWithSavedValues';
import type { MediaValue } from '../media/MediaItem';
import { filterUploadedMedia } from '../media/mediaStates';
import { profileAboutSectionAddedAmplitudeEvent, profileUpdatedAmplitudeEvent } from './profileEvents';
import { type ProfileValues, toProfileTexts, toUpdateUserInput } from './profileValues';
import { UserBreederProfileSchema } from './UserBreederProfileSchema';
import { useProfileMedia, useSeenMedia } from './useProfileMedia';

const resolver = validationResolverFactory<ProfileValues>(UserBreederProfileSchema);

const onServer = ({ images, videos }: MediaValue): MediaValue => ({
  images: images.filter(filterUploadedMedia),
  videos: videos.filter(filterUploadedMedia),
});
const isOnServer = ({ images, videos }: MediaValue) => [...images, ...videos].every(filterUploadedMedia);

/** The texts, switches and photos of the public profile. Its form and a running save outlive their fields. */
export const useMyAccountProfileBasics = (user: MinimalUserFragment) => {
  const notification = useNotification();
  const { updateUser } = useUser({ update: { onError: notification.graphqlErrorNotification } });
  const texts = toProfileTexts(user, marketplace.breederDirectory);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const { form, isChanged, setSaved, getSaved } = useFormWithSavedValues<ProfileValues>({
    resolver,
    defaultValues: { ...texts, media: useSeenMedia() },
    stored: texts,
    isSaving: isSubmitting,
  });
  const { getValues, trigger, formState } = form;
  const { errors } = formState;
  const media = useProfileMedia({ form, getSaved, setSaved, notification });
  const aboutAtLoad = useRef(user.about);
  const running = useRef<Promise<void>>(undefined);

  const noteFirstAbout = (about: string) => {
    if (aboutAtLoad.current?.trim() || !about.trim()) return;
    profileAboutSectionAddedAmplitudeEvent();
    aboutAtLoad.current = about;
  };

  const save = async () => {
    trimTexts(form);
    const { media: _, ...submitted } = getValues();
    noteFirstAbout(submitted.about);

    const [update, upload] = await Promise.allSettled([
      updateUser({ variables: { input: toUpdateUserInput(submitted, user) } }),
      media.save(),
    ]);
    if (update.status === 'rejected') throw update.reason;
    setSaved(submitted);
    profileUpdatedAmplitudeEvent({ isBreeder: isBreederOrFeaturedBreeder(user) });
    if (upload.status === 'rejected') throw upload.reason;
    setSaved({ media: onServer(upload.value) });
    if (!isOnServer(upload.value)) throw new MediaUploadError('Some photos or videos are not uploaded');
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
    media,
    loading: media.isLoading || isSubmitting,
    shouldDisableSubmit: Boolean(errors.about || errors.media || errors.profileName),
    onSubmit,
    handleSubmit: async () => {
      if (await trigger()) await onSubmit().catch(() => {});
    },
  };
};
