import { TwoFactorAuthType } from '@/shared-common/enums/TwoFactorAuthType';
import { redirectUrl, requiredEmail, requiredRecord } from '@/shared-common/validation/fieldRules';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const { object, string } = schemaBuilder;

export const ActivateUserSchema = object({ token: string().required() });

export const ResendActivationLinkSchema = object({ email: requiredEmail, redirectUrl });

export const Update2FASettingSchema = requiredRecord({
  setting: string().oneOf(Object.values(TwoFactorAuthType)).required(),
});

export const EmailDomainValidationSchema = object({
  domain: string().required().min(3).trim().label('Domain'),
});

export const MessageUserSchema = object({
  input: requiredRecord({
    message: string().max(5000).required().label('Message'),
    userId: string().required().label('User ID'),
    listingId: string().notRequired().label('Listing ID'),
  }).label('Message User'),
});
