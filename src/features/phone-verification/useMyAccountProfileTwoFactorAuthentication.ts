import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useStoreSurely } from '@/services/lost-answers/useStoreSurely';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { useUser } from '@/services/user/useUser';
import { TwoFactorAuthType } from '@/shared-common/schema.generated';

const { Sms, Email, Off } = TwoFactorAuthType;

export const use2faField = { name: 'use2fa', label: 'otp:profile.enable2FA' } as const;

const hasNumber = (user?: MinimalUserFragment) => Boolean(user?.contactDetails?.phoneNumber?.number);
const hasVerifiedNumber = (user?: MinimalUserFragment) =>
  hasNumber(user) && Boolean(user?.verifications?.phoneNumber);

/** Whether signing in with a password also asks for a code sent to the phone. */
export const useMyAccountProfileTwoFactorAuthentication = () => {
  const notification = useNotification();
  const { user, update2FASetting, update2FASettingLoading, refreshUser } = useUser();
  const { storeSurely, isLooking } = useStoreSurely();
  const setting = user?.twoFactorAuthentication;
  const use2faFieldDefaultValue = setting === Sms;
  const form = useForm({ mode: 'onBlur', defaultValues: { use2fa: use2faFieldDefaultValue } });

  const followSetting = useEffectEvent(() => form.reset({ use2fa: use2faFieldDefaultValue }));
  useEffect(() => {
    if (setting) followSetting();
  }, [setting]);

  /** Codes to a number that was never proved would lock the user out. It may have been proved in a conversation. */
  const canReceiveCodes = async () =>
    hasVerifiedNumber(user) || hasVerifiedNumber(await refreshUser().catch(() => undefined));

  /** Until an answer has come, nobody knows which setting is stored. */
  const isUnanswered = useRef(false);

  const tellOutcome = async (work: Promise<unknown>) => {
    await work.catch((failure) => {
      notification.graphqlErrorNotification(failure);
      throw failure;
    });
    notification.successNotification('myAccount:profile.2faSuccessfulUpdate');
  };

  /** Rejects when the setting isn't saved; the user has been told. */
  const onSubmit = async () => {
    const { use2fa } = form.getValues();
    const isAllowed = use2fa && setting !== Sms ? await canReceiveCodes() : hasNumber(user);
    if (!isAllowed) {
      notification.errorNotification('myAccount:profile.phoneNumberRequired');
      throw new Error('Two-factor sign-in needs a verified phone number');
    }
    // Codes by e-mail are set elsewhere: an empty box doesn't speak of them.
    if (!use2fa && setting === Email) return;
    // An untouched box says nothing: another device may have secured the account since.
    if (use2fa === use2faFieldDefaultValue && !isUnanswered.current) return tellOutcome(refreshUser());
    isUnanswered.current = true;
    const wanted = use2fa ? Sms : Off;
    await tellOutcome(
      storeSurely(
        () => update2FASetting({ variables: { input: { setting: wanted } } }),
        ({ twoFactorAuthentication }) => twoFactorAuthentication === wanted,
      ),
    );
    isUnanswered.current = false;
  };

  return {
    form,
    use2faFieldDefaultValue,
    loading: update2FASettingLoading || isLooking,
    onSubmit,
    /** Whether the setting is saved. */
    handleSubmit: () =>
      onSubmit().then(
        () => true,
        () => false,
      ),
  };
};
