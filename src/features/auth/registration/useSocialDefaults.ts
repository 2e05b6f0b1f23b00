/*
 * Copies a social account from the route's params into the sign-up's defaults when the first step
 * mounts. Other steps and routes without a social type leave the defaults alone.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { setInitialSignupStep } from '@/navigation/setInitialSignupStep';
import type { SocialSignupParams } from '../social/SocialSignupParams';
import { useSignupContext } from './SignupContext';

/** The first step takes over what a social account tells, once. */
export const useSocialDefaults = () => {
  const { setDefaults } = useSignupContext();
  const { name, params } = useRoute();
  const takeOver = useEffectEvent(() => {
    const account = params as Partial<SocialSignupParams> | undefined;
    if (account?.socialType && name === setInitialSignupStep()) setDefaults(account as SocialSignupParams);
  });
  // Without dependencies it runs at mount alone, so later renders can't overwrite what was typed
  // since.
  useEffect(() => takeOver(), []);
};
