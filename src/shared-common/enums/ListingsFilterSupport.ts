export const ListingsFilterSupport = {
  LicensedBreeder: 'isLicensedBreeder',
  KcLicensedBreeder: 'isKcLicensedBreeder',
  IdentityVerified: 'hasIdentityVerified',
} as const;
export type ListingsFilterSupport = (typeof ListingsFilterSupport)[keyof typeof ListingsFilterSupport];
