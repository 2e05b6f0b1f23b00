export const UserStatus = {
  Registered: 'Registered',
  Blocked: 'Blocked',
  Closed: 'Closed',
  Active: 'Active',
  Inactive: 'Inactive',
  Deleted: 'Deleted',
} as const;
export type UserStatus = (typeof UserStatus)[keyof typeof UserStatus];
