export const PhoneNumberDisplayFormat = {
  NumberOnly: 'number-only',
  ZeroPrefix: 'zero-prefix',
  UseTrunkPrefixRules: 'use-trunk-prefix-rules',
  NanpFormat: 'nanp-format',
} as const;
export type PhoneNumberDisplayFormat =
  (typeof PhoneNumberDisplayFormat)[keyof typeof PhoneNumberDisplayFormat];
