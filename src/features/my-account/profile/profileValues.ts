/*
 * Converts between the user as the server sends it and the values of the profile form.
 * `toProfileTexts` and `toMediaValue` fill the form; `toUpdateUserInput` goes the other way and
 * builds the input of a save from just the texts it is given. Stored media take the shape of
 * finished uploads, so that they can share one list with newly picked ones.
 */
import { makeFastlyImageUrl, makeOriginalImageUrl, makeVideoUrl } from '@/mobile-ui-library/images/imageUrls';
import type { GetUserBreederMediaQuery, MinimalUserFragment } from '@/services/user/user.generated';
import { FileType } from '@/shared-common/enums/FileType';
import { ImageSize } from '@/shared-common/enums/ImageSize';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { UpdateUserInput } from '@/shared-common/schema.generated';
import { FileSource, FileState, type MediaItem, type MediaValue } from '../media/MediaItem';

/** Texts are never null and switches never absent: the fields write these themselves. */
export type ProfileTexts = {
  profileName: string;
  about: string;
  showPhoneNumber: boolean;
  /** On sites that show them. */
  website?: string;
  isTransportAllowed?: boolean;
};
export type ProfileValues = ProfileTexts & { media: MediaValue };
type Shown = Pick<MarketplaceConfig['breederDirectory'], 'showWebsiteField' | 'showTransportAllowedField'>;

/**
 * Spreading `false` adds nothing, so a field that the site doesn't show has no key at all, rather
 * than an empty value that a save could send.
 */
export const toProfileTexts = (
  { about, generalInformations, contactDetails }: MinimalUserFragment,
  { showWebsiteField, showTransportAllowedField }: Shown,
): ProfileTexts => ({
  profileName: generalInformations?.profileName ?? '',
  about: about ?? '',
  showPhoneNumber: contactDetails?.showPhoneNumber ?? false,
  ...(showWebsiteField && { website: contactDetails?.website ?? '' }),
  ...(showTransportAllowedField && { isTransportAllowed: contactDetails?.isTransportAllowed ?? false }),
});

/**
 * `toUpdateUserInput` copies those that hold something and drops null and empty ones. With
 * `firstName` set and `companyName` null, a new profile name goes out with `firstName` alone; a
 * change of `about` sends no names.
 */
const keptNames = ['firstName', 'lastName', 'companyId', 'companyName', 'charityId', 'charityName'] as const;

/** Names are stored all together: those that the form doesn't show go along as they are. */
export const toUpdateUserInput = (
  { about, profileName, ...contactDetails }: Partial<ProfileTexts>,
  { generalInformations: held }: MinimalUserFragment,
): UpdateUserInput => ({
  ...(about !== undefined && { about }),
  ...(Object.keys(contactDetails).length > 0 && { contactDetails }),
  ...(profileName !== undefined && {
    generalInformations: {
      profileName,
      type: held?.userType?.type,
      ...Object.fromEntries(keptNames.flatMap((name) => (held?.[name] ? [[name, held[name]]] : []))),
    },
  }),
});

/**
 * The server's id serves twice: as the item's identity in the list and as the `fileId`, which a
 * newly picked item gets only from its upload.
 */
const stored = (id: string) => ({
  fileState: FileState.Uploaded,
  fileSource: FileSource.Media,
  internalId: id,
  fileId: id,
  compressingMedia: false,
});

/**
 * A missing list becomes an empty one. Returning `[]` from `flatMap` drops an entry that is null
 * or has no id, as it couldn't be named in a save.
 */
export const toMediaValue = ({ getUserBreederMedia: media }: GetUserBreederMediaQuery): MediaValue => ({
  images: (media?.images ?? []).flatMap((image): MediaItem[] => {
    if (!image?.id) return [];
    const item = { ...stored(image.id), fileType: FileType.Image };
    // Without its picture it is still one of the list: a save would delete it otherwise.
    if (!image.originalImage) return [item];
    const src = makeOriginalImageUrl(image.originalImage);
    return [{ ...item, result: makeFastlyImageUrl({ src, width: 192, fit: 'bounds' }) }];
  }),
  videos: (media?.videos ?? []).flatMap((video): MediaItem[] =>
    video?.id
      ? [
          {
            ...stored(video.id),
            fileType: FileType.Video,
            result: makeVideoUrl(video.url ?? '', ImageSize.thumb749),
            fallback: video.thumbs ?? undefined,
          },
        ]
      : [],
  ),
});
