/*
 * Reads and saves the breeder side of the signed-in user's profile: the directory entry, the two
 * licences, and the images and videos. Each save builds a new object from the stored one and the
 * input and puts it on the user. Photos and videos arrive as upload ids, which are compared with
 * what is already held so that only new ones are filed.
 */
import {
  KcLicenseStatus,
  LicenseStatus,
  type MutationSaveBreederDirectoryArgs,
  type MutationSetUserBreederMediaArgs,
  type MutationUpsertMyKcLicenseArgs,
  type MutationUpsertMyLicenseArgs,
} from '@/shared-common/schema.generated';
import type { World } from '../world/World';
import { type Answer, type Call, signedIn } from './Call';
import { fileImage, fileVideo } from './uploads';

/**
 * Just the field that photoFields compares, so that either kind of licence fits.
 */
type Held = { licensePhotoId?: string | null } | null | undefined;

/** Of a new photo. The one that is stored stays as it is. */
const photoFields = (world: World, held: Held, id?: string | null) => {
  if (id === held?.licensePhotoId) return {};
  const address = id ? fileImage(world, id).originalImage : undefined;
  // With no id, or an upload that has no image, nothing is returned, so spreading the result
  // leaves the stored photo in place.
  return address ? { licensePhoto: address, licensePhotoId: id, licensePhotoThumbnail: address } : {};
};

/** The items named, in that order: kept ones as they are, new ones from the uploads. */
const arranged = <Item extends { id: string }>(ids: string[], held: Item[], make: (id: string) => Item) =>
  ids.map((id) => held.find((item) => item.id === id) ?? make(id));

export const profileAnswers = {
  getMyBreederDirectory: (_: object, call: Call) => signedIn(call).user.breederDirectory,
  saveBreederDirectory: ({ input }: MutationSaveBreederDirectoryArgs, call: Call) => {
    const { user } = signedIn(call);
    // A missing list of breeds is stored as an empty one; the other directory fields are kept.
    user.breederDirectory = { ...user.breederDirectory, breeds: input.breeds ?? [] };
    return user.breederDirectory;
  },
  upsertMyLicense: ({ input: { licensePhoto, ...input } }: MutationUpsertMyLicenseArgs, call: Call) => {
    const { user } = signedIn(call);
    // Later spreads win, so each save sets the status back to Pending, even on an approved
    // licence. licensePhoto is taken out of the input beforehand because it is an upload id, while
    // the stored field of that name holds an image address.
    user.license = {
      ...user.license,
      ...input,
      status: LicenseStatus.Pending,
      ...photoFields(call.world, user.license, licensePhoto),
    };
    return user.license;
  },
  upsertMyKcLicense: ({ input: { licensePhoto, ...input } }: MutationUpsertMyKcLicenseArgs, call: Call) => {
    const { user } = signedIn(call);
    // Takes the thumbnail out, so that the KC licence receives only the photo and its id.
    const { licensePhotoThumbnail: _, ...photo }: { licensePhotoThumbnail?: string } = photoFields(
      call.world,
      user.kcLicense,
      licensePhoto,
    );
    user.kcLicense = { ...user.kcLicense, ...input, status: KcLicenseStatus.Pending, ...photo };
    return user.kcLicense;
  },
  getUserBreederMedia: (_: object, call: Call) => signedIn(call).user.breederMedia,
  setUserBreederMedia: ({ input }: MutationSetUserBreederMediaArgs, call: Call) => {
    const { user } = signedIn(call);
    const { world } = call;
    // Both lists are replaced, so a kept item that the input doesn't name is dropped.
    user.breederMedia = {
      images: arranged(input.images, user.breederMedia?.images ?? [], (id) => fileImage(world, id)),
      videos: arranged(input.videos, user.breederMedia?.videos ?? [], (id) => fileVideo(world, id)),
    };
    return true;
  },
} satisfies Record<string, Answer>;
