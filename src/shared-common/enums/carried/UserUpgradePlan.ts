export const UserUpgradePlan = {
  Gold: 'Gold',
  Platinum: 'Platinum',
} as const;
export type UserUpgradePlan = (typeof UserUpgradePlan)[keyof typeof UserUpgradePlan];
