import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { IdentityStatus, MyIdVerificationStatus } from '@/shared-common/schema.generated';
import { useGetMyIdVerificationQuery } from '../analytics/analytics.generated';
import { useRefreshUser } from './useRefreshUser';
import type { MinimalUserFragment } from './user.generated';
import { UserStateContext } from './userContexts';

/**
 * A check of the identity ends outside of the app, and sets the person's names. Its own answer and the person's record
 * both tell of it: whichever is heard first, the other is read anew, for every screen.
 */
const Watcher = ({ user }: { user: MinimalUserFragment }) => {
  const refreshUser = useRefreshUser();
  const userId = user.id;
  const { data, refetch } = useGetMyIdVerificationQuery();
  const isVerified = data && data.getMyIdVerification?.status === MyIdVerificationStatus.Verified;
  const isRecordVerified = user.identityStatus === IdentityStatus.Verified;
  const known = useRef<{ userId?: string; isVerified?: boolean }>({});

  const follow = useEffectEvent(() => {
    const before = known.current;
    known.current = { userId, isVerified };
    const isSamePerson = userId === before.userId;
    if (!isSamePerson || isVerified === undefined || isVerified === isRecordVerified) return;
    const readOther = isVerified === before.isVerified ? refetch : refreshUser;
    readOther().catch(() => undefined); // the next change or screen asks again
  });
  useEffect(() => follow(), [userId, isVerified, isRecordVerified]);
  return null;
};

/** Made for signed-in people alone: a query of its own would hold up the first cards. */
export const IdentityChangeWatcher = () => {
  const { user } = useContext(UserStateContext);
  return user ? <Watcher user={user} /> : null;
};
