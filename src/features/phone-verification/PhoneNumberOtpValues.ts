export type PhoneNumberOtpValues = {
  phoneNumber: { countryCode: string; number: string };
  verificationCode: string;
};
