import { findLoneHandIn } from '@/platform/identityCheck';
import { keyValueStore } from '@/platform/keyValueStore';
import type { MyIdVerification } from '@/shared-common/schema.generated';
import { isIdCheckOffered } from './isIdCheckOffered';

/** A check whose photos the provider may have, while the marketplace hasn't heard of them. */
type Note = { userId?: string; handedInAt?: number };

const key = 'identity-photos';

const keep = async (note: Note) => {
  await keyValueStore.setItem(key, JSON.stringify(note)).catch(() => {
    // The check itself can do without.
  });
};

export const noteCheck = async (userId?: string) => {
  // What an earlier check has left isn't this person's.
  await findLoneHandIn().catch(() => {});
  await keep({ userId });
};

export const notePhotos = (userId?: string) => keep({ userId, handedInAt: Date.now() });

export const forgetPhotos = () => keyValueStore.removeItem(key);

/** When this person has handed in photos that may be unheard of. */
export const findPhotos = async (userId?: string) => {
  const note: Note = JSON.parse((await keyValueStore.getItem(key)) ?? '{}');
  if (!userId || note.userId !== userId) return undefined;
  if (note.handedInAt) return note.handedInAt;
  const handedInAt = await findLoneHandIn();
  if (handedInAt) await keep({ userId, handedInAt });
  return handedInAt;
};

/** Whether they still have to be reported. What the marketplace has decided since then, it decided knowing them. */
export const areUnheard = (handedInAt: number, identity?: MyIdVerification | null) => {
  const { status, updatedAt } = identity ?? {};
  const isOpen = isIdCheckOffered({ identityVerificationEnabled: true, status });
  return isOpen && !(updatedAt && Date.parse(updatedAt) > handedInAt);
};
