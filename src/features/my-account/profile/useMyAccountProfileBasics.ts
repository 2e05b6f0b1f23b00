import { useRef, useState } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { isBreederOrFeaturedBreeder } from '@/services/user/isBreeder';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { useUser } from '@/services/user/useUser';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { marketplace } from '@/sites';
import { useRecordForm } from '../form/useRecordForm';
import { profileAboutSectionAddedAmplitudeEvent, profileUpdatedAmplitudeEvent } from './profileEvents';
import { type ProfileValues, toProfileTexts, toUpdateUserInput } from './profileValues';
import { UserBreederProfileSchema } from './UserBreederProfileSchema';
import { useProfileMedia, useSeenMedia } from './useProfileMedia';

const resolver = validationResolverFactory<ProfileValues>(UserBreederProfileSchema);

/** The texts, switches and photos of the public profile. Its form and a running save outlive their fields. */
export const useMyAccountProfileBasics = (user: MinimalUserFragment) => {
  const notification = useNotification();
  const { updateUser } = useUser();
  const [isSubmitting, setIsSubmitting] = useState(false);
  const saved = useRecordForm<ProfileValues>({
    user,
    toValues: (record) => toProfileTexts(record, marketplace.breederDirectory),
    defaultValues: { media: useSeenMedia() },
    resolver,
    notification,
  });
  const { form } = saved;
  const { errors } = form.formState;
  const media = useProfileMedia({ ...saved, notification });
  const isAboutNoted = useRef(false);
  const running = useRef<Promise<void>>(undefined);

  const noteFirstAbout = (about?: string, held?: string | null) => {
    if (isAboutNoted.current || held?.trim() || !about) return;
    profileAboutSectionAddedAmplitudeEvent();
    isAboutNoted.current = true;
  };
  const saveTexts = () =>
    saved.save(({ changes, record }) => {
      noteFirstAbout(changes.about, record.about);
      return updateUser({ variables: { input: toUpdateUserInput(changes, record) } });
    });

  const save = async () => {
    const [update, upload] = await Promise.allSettled([saveTexts(), media.save()]);
    // The texts may have ended the check that finds too many photos.
    if (upload.status === 'rejected') await form.trigger('media');
    if (update.status === 'rejected') throw update.reason;
    profileUpdatedAmplitudeEvent({ isBreeder: isBreederOrFeaturedBreeder(user) });
    if (upload.status === 'rejected') throw upload.reason;
    notification.successNotification('myAccount:profile.userBreederProfileHasBeenUpdated');
  };

  /** Saves what the form holds. Rejects when some of it isn't saved; the user has been told. */
  const onSubmit = async () => {
    if (running.current) {
      // Its photos are still on their way: another pass would store the list without them.
      await running.current.catch(() => {});
      if (!saved.isChanged()) return;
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
      if (await form.trigger()) await onSubmit().catch(() => {});
    },
  };
};
