import { getPetContextPath } from '@/features/payments/getPetContextPath';
import { NegotiationInitiatedBy } from '@/shared-common/schema.generated';

const billing = 'negotiation:acceptPayment.modal.billing';

/** The seller either accepts what the buyer asked for, or invites the buyer. */
export const getAcceptAction = (initiatedBy?: NegotiationInitiatedBy) =>
  initiatedBy === NegotiationInitiatedBy.Seller ? 'inviteToReserve' : 'acceptRequest';

/** All as keys. */
export const getAcceptRequestTexts = (initiatedBy: NegotiationInitiatedBy | undefined, petCount: number) => {
  const stem = `negotiation:shared.actions.${getAcceptAction(initiatedBy)}.modal`;
  const hasSeveral = petCount > 1;
  return {
    heading: `${stem}.${getPetContextPath(petCount)}heading`,
    subheading: petCount === 1 ? `${stem}.petContext.subheading` : `${stem}.subheading`,
    priceLabel: hasSeveral ? `${stem}.multiPetPriceLabel` : `${stem}.priceLabel`,
    priceDescription: `${stem}.multiPetContext.subheading`,
    button: `${stem}.buttonText`,
    depositLabel: hasSeveral ? `${billing}.multiPetDeposit` : `${billing}.deposit`,
    depositCaption: `${billing}.depositCaption`,
    depositHint: 'negotiation:shared.actions.deposit.hintMax',
    balanceLabel: `${billing}.remainingBalance`,
    balanceCaption: `${billing}.remainingBalanceCaption`,
  };
};
