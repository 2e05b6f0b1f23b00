export enum PhoneNumberOtpModalStep {
  PhoneNumber = 0,
  VerificationCode = 1,
  Success = 2,
}
