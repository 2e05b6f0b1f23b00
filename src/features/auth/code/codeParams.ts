import type { UserIntentTypeEnum, UserTypeEnum } from '@/shared-common/schema.generated';
import type { AuthParams } from '../authParams';

/** `otpVerificationToken` names the request that a code belongs to. */
export type CodeParams = AuthParams & {
  email: string;
  otpVerificationToken: string;
  /** A registration that was given up came back here: its address needs another code. */
  spentToken?: string;
};

/** `registrationToken` stands for the address that a code has proved. It lives in these parameters alone. */
export type CodeSignUpParams = AuthParams & {
  registrationToken: string;
  selectedIntent?: UserIntentTypeEnum;
  selectedType?: UserTypeEnum;
};
