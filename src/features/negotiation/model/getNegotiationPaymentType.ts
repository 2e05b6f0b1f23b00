import { NegotiationPaymentType } from '@/shared-common/schema.generated';

export const getNegotiationPaymentType = ({ isPayByPinEnabled }: { isPayByPinEnabled: boolean }) =>
  isPayByPinEnabled ? NegotiationPaymentType.PayByPin : NegotiationPaymentType.PetPayment;
