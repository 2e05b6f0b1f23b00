/**
 * Both are strings, so leading zeros are kept.
 */
export type BankDetails = { accountNumber: string; routingNumber: string };
