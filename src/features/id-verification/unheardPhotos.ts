import { keyValueStore } from '@/platform/keyValueStore';
import type { MyIdVerification } from '@/shared-common/schema.generated';
import { isIdCheckOffered } from './isIdCheckOffered';

/** Photos that the check's provider has, while the marketplace may not have heard of them. */
type Note = { userId?: string; handedInAt: number };

const key = 'identity-photos-handed-in';

export const notePhotos = async (userId?: string) => {
  const note: Note = { userId, handedInAt: Date.now() };
  await keyValueStore.setItem(key, JSON.stringify(note)).catch(() => {
    // The report itself can do without.
  });
};

export const forgetPhotos = () => keyValueStore.removeItem(key);

export const readPhotoNote = async (): Promise<Note | undefined> => {
  const text = await keyValueStore.getItem(key);
  return text ? JSON.parse(text) : undefined;
};

/** Whether they still have to be reported. What the marketplace has decided since then, it decided knowing them. */
export const isUnheard = ({ handedInAt }: Note, identity?: MyIdVerification | null) => {
  const { status, updatedAt } = identity ?? {};
  const isOpen = isIdCheckOffered({ identityVerificationEnabled: true, status });
  return isOpen && !(updatedAt && Date.parse(updatedAt) > handedInAt);
};
