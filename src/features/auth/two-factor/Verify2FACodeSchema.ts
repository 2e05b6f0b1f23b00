import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const { object, string } = schemaBuilder;

export const Verify2FACodeSchema = object({
  twoFactorAuthenticationCode: string().required().length(6),
}).required();

export type TwoFactorValues = { twoFactorAuthenticationCode: string };
