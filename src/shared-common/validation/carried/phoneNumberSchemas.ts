import { requiredRecord } from '@/shared-common/validation/fieldRules';
import { phoneNumberOf } from '@/shared-common/validation/phoneNumberSchemas';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const { object, string } = schemaBuilder;

export const SendOtpCodeSchema = object({ phoneNumber: phoneNumberOf(string()) });

export const ModeratorConfirmPhoneNumberSchema = requiredRecord({
  userId: string().required().label('User ID'),
  phoneNumber: phoneNumberOf(string()),
});
