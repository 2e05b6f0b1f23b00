export const RidingParticipationSubcategory = {
  HorseForSummerLoanAvailable: 'riding_participation.horse_for_summer_loan_availab',
  HorseForSummerLoanWanted: 'riding_participation.horse_for_summer_loan_wanted',
  HorseForLoanAvailable: 'riding_participation.horses_for_loan_available',
  HorseForLoanWanted: 'riding_participation.horses_for_loan_wanted',
  HorseToShareAvailable: 'riding_participation.horses_to_share_available',
  HorseToShareWanted: 'riding_participation.horses_to_share_wanted',
  LiveryAvailable: 'riding_participation.livery_available',
} as const;
export type RidingParticipationSubcategory =
  (typeof RidingParticipationSubcategory)[keyof typeof RidingParticipationSubcategory];
