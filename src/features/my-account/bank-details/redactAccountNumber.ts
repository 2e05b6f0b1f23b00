/** No stored account number is shown in full. */
export const getRedactedAccountNumber = (accountNumber?: string | null) =>
  `**** ${(accountNumber ?? '').slice(-4)}`;
