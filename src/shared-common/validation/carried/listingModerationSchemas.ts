import { ListingModerationAction } from '@/shared-common/enums/carried/ListingModerationAction';
import { ListingTypesArray } from '@/shared-common/enums/carried/ListingTypesArray';
import { CloseListingSurveyReason } from '@/shared-common/schema.generated';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const { array, boolean, number, object, string } = schemaBuilder;

const actions = Object.values(ListingModerationAction);

export const AddListingModerationActionSchema = object({
  reason: string().required().min(3).max(100).trim(),
  notifyUser: boolean().required().default(false),
  action: string().required().oneOf(actions),
});

export const UpdateListingModerationActionSchema = object({
  listingModerationActionId: string().required().isUuid(),
  reason: string().notRequired().min(3).max(100),
  notifyUser: boolean().notRequired(),
  action: string().notRequired().oneOf(actions),
});

export const CloseListingSurveySchema = object({
  rating: number().required(),
  ratingDetails: string().notRequired(),
  reasonDetails: string().notRequired(),
  reason: string().notRequired().oneOf(Object.values(CloseListingSurveyReason)),
  additionalFeedback: string().notRequired(),
});

export const SetCategoryWhitelistSchema = object({
  categoryId: string().required(),
  options: array(string().oneOf(ListingTypesArray)).notRequired(),
});
