import { CODE_LENGTH } from '@/shared-common/codeLength';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const { object, string } = schemaBuilder;

export const Verify2FACodeSchema = object({
  twoFactorAuthenticationCode: string().required().length(CODE_LENGTH),
}).required();

export type TwoFactorValues = { twoFactorAuthenticationCode: string };
