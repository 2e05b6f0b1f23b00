import {
  CompleteResetPasswordSchema,
  UpdateMyPasswordSchema,
} from '@/shared-common/validation/carried/passwordSchemas';
import { ResetPasswordSchema } from '@/shared-common/validation/ResetPasswordSchema';
import { RegisterUserSchema } from '@/shared-common/validation/registerUserSchemas';
import {
  ReportChatUserSchema,
  ReportListingSchema,
  ReportUserSchema,
} from '@/shared-common/validation/reportSchemas';
import { RegisterAdministrationUserSchema, UpdateAdministrationUserSchema } from './adminUserSchemas';
import { getUserUpdateByIdSchema } from './adminUserUpdateSchema';
import { getSetListingMediaSchema } from './getSetListingMediaSchema';
import {
  AddListingModerationActionSchema,
  CloseListingSurveySchema,
  SetCategoryWhitelistSchema,
  UpdateListingModerationActionSchema,
} from './listingModerationSchemas';
import { ModeratorConfirmPhoneNumberSchema } from './phoneNumberSchemas';
import { RegisterUserUsingTokenAndSocialSchema } from './RegisterUserUsingTokenAndSocialSchema';
import {
  ActivateUserSchema,
  EmailDomainValidationSchema,
  MessageUserSchema,
  ResendActivationLinkSchema,
  Update2FASettingSchema,
} from './userOperationSchemas';
import { getUserUpdateSchema } from './userUpdateSchemas';

/** For readers of all schemas of one kind, such as the administration panel; forms import the one they need. */
export const userSchemas = {
  ActivateUserSchema,
  CompleteResetPasswordSchema,
  EmailDomainValidationSchema,
  MessageUserSchema,
  ModeratorConfirmPhoneNumberSchema,
  RegisterUserSchema,
  RegisterUserUsingTokenAndSocialSchema,
  ResendActivationLinkSchema,
  ResetPasswordSchema,
  Update2FASettingSchema,
  UpdateMyPasswordSchema,
  ReportUserSchema,
  ReportChatUserSchema,
  RegisterAdministrationUserSchema,
  UpdateAdministrationUserSchema,
  getUserUpdateByIdSchema,
  getUserUpdateSchema,
};

export const listingSchemas = {
  AddListingModerationActionSchema,
  CloseListingSurveySchema,
  ReportListingSchema,
  SetCategoryWhitelistSchema,
  UpdateListingModerationActionSchema,
  getSetListingMediaSchema,
};
