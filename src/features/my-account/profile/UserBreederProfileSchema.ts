/*
 * Sets the rules for the breeder profile's about text, media, website and profile name, with the
 * media as a schema that can also be used alone.
 */
import {
  BREEDER_PROFILE_MAX_IMAGE_COUNT,
  BREEDER_PROFILE_MAX_VIDEO_COUNT,
} from '@/shared-common/uploadLimits';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { UserAboutSchema } from '@/shared-common/validation/UserAboutSchema';
import { ProfileNameSchema } from '@/shared-common/validation/UserTypeSchema';
import { messageWithParams } from '@/shared-common/validation/validationMessage';
import { websiteValidator } from '@/shared-common/validation/website';

const { array, object } = schemaBuilder;

/**
 * Only the number of items is checked, not what is in them. The maximum itself is allowed: with a
 * limit of 5, five pass and six fail.
 */
export const BreederMediaSchema = object({
  images: array(object()).max(
    BREEDER_PROFILE_MAX_IMAGE_COUNT,
    messageWithParams('validation:field.imagesAllowed'),
  ),
  videos: array(object()).max(
    BREEDER_PROFILE_MAX_VIDEO_COUNT,
    messageWithParams('validation:field.videosAllowed'),
  ),
});

export const UserBreederProfileSchema = object({
  about: UserAboutSchema,
  media: BreederMediaSchema,
  website: websiteValidator,
  profileName: ProfileNameSchema,
});
