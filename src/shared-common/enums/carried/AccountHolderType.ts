export const AccountHolderType = {
  Individual: 'Individual',
  Business: 'Business',
} as const;
export type AccountHolderType = (typeof AccountHolderType)[keyof typeof AccountHolderType];
