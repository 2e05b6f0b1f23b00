/*
 * Keeps the parent animals that a user records, as a list on their account. Reading by user id
 * gives a page filtered by status, while the remaining operations work on the signed-in account's
 * own list. Changes are made in place on the stored records, and photos are named by media id and
 * turned into images through fileImage.
 */
import { randomUUID } from 'node:crypto';
import {
  type MutationCreatePetParentArgs,
  type MutationUpdatePetParentArgs,
  type MutationUpdatePetParentStatusArgs,
  ParentStatus,
  type QueryGetPetParentsForUserArgs,
} from '@/shared-common/schema.generated';
import { nowIn } from '../world/World';
import { ApiError } from './ApiError';
import { type Answer, type Call, signedIn } from './Call';
import { paged } from './paged';
import { fileImage } from './uploads';

/**
 * Searches the caller's own list only, so the id of another user's parent gives the same error as
 * an unknown id.
 */
const ownParent = (call: Call, id: string) => {
  const parent = signedIn(call).petParents.find((candidate) => candidate.id === id);
  if (!parent) throw new ApiError('media.notFound');
  return parent;
};

export const petParentAnswers = {
  getPetParentsForUser: (
    { input: { userId, filters, pagination } }: QueryGetPetParentsForUserArgs,
    { world }: Call,
  ) => {
    // Without a filter only active parents are listed. An unknown user gives an empty page, not an
    // error.
    const status = filters?.status ?? ParentStatus.Active;
    const all = world.accounts.get(userId)?.petParents ?? [];
    return paged(
      all.filter((parent) => parent.status === status),
      pagination,
    );
  },
  // Owners see each status except Deleted, unlike the list by user id, which defaults to Active.
  getMyPetParents: (_: object, call: Call) =>
    signedIn(call).petParents.filter(({ status }) => status !== ParentStatus.Deleted),
  createPetParent: ({ input: { mediaId, ...input } }: MutationCreatePetParentArgs, call: Call) => {
    const { user, petParents } = signedIn(call);
    const now = new Date(nowIn(call.world)).toISOString();
    const petParent = {
      ...input,
      id: randomUUID(),
      userId: user.id,
      status: ParentStatus.Active,
      createdAt: now,
      updatedAt: now,
      media: mediaId ? [fileImage(call.world, mediaId)] : [],
    };
    petParents.push(petParent);
    return { petParent };
  },
  updatePetParent: (
    { id, input: { mediaIds, breed, ...input } }: MutationUpdatePetParentArgs,
    call: Call,
  ) => {
    const petParent = ownParent(call, id);
    const held = petParent.media ?? [];
    Object.assign(petParent, input, { updatedAt: new Date(nowIn(call.world)).toISOString() });
    // The record calls this field breedKey, so breed is taken out of the input before the rest is
    // assigned.
    if (breed) petParent.breedKey = breed;
    // The ids given replace the whole list, in their order. With a and b held, asking for b and c
    // keeps b as it is, files c and drops a. An empty list removes all photos; a missing one
    // leaves them alone.
    if (mediaIds)
      petParent.media = mediaIds.map(
        (media) => held.find((kept) => kept.id === media) ?? fileImage(call.world, media),
      );
    return { petParent };
  },
  updatePetParentStatus: ({ id, input }: MutationUpdatePetParentStatusArgs, call: Call) => {
    // Deleting is a change of status too: the record stays in the list.
    ownParent(call, id).status = input.status;
    return true;
  },
} satisfies Record<string, Answer>;
