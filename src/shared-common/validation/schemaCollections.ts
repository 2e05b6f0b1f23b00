import {
  RegisterAdministrationUserSchema,
  UpdateAdministrationUserSchema,
} from './administration/adminUserSchemas';
import { getUserUpdateByIdSchema } from './administration/adminUserUpdateSchema';
import {
  AddListingModerationActionSchema,
  CloseListingSurveySchema,
  SetCategoryWhitelistSchema,
  UpdateListingModerationActionSchema,
} from './administration/listingModerationSchemas';
import { getSetListingMediaSchema } from './getSetListingMediaSchema';
import { CompleteResetPasswordSchema, ResetPasswordSchema, UpdateMyPasswordSchema } from './passwordSchemas';
import { ModeratorConfirmPhoneNumberSchema } from './phoneNumberSchemas';
import { RegisterUserSchema, RegisterUserUsingTokenAndSocialSchema } from './registerUserSchemas';
import { ReportChatUserSchema, ReportListingSchema, ReportUserSchema } from './reportSchemas';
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
