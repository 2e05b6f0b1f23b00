export const PetPaymentEducationValue = {
  MoneyBack: 'money-back',
  PetHealthGuarantee: 'pet-health-guarantee',
  Insurance: 'pet-insurance',
} as const;
export type PetPaymentEducationValue =
  (typeof PetPaymentEducationValue)[keyof typeof PetPaymentEducationValue];
