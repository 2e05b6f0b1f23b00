import { getPetContextPath } from '@/features/payments/getPetContextPath';
import type { NegotiationPaymentType } from '@/shared-common/schema.generated';
import { useChatNegotiationRequestPaymentMutation } from '../negotiation.generated';
import { type Notification, tellOutcome } from './tellOutcome';

type Options = {
  channelId?: string;
  notification: Notification;
  numberOfPets?: number;
  paymentType?: NegotiationPaymentType;
  onSuccess: () => void;
  onError?: () => void;
};

const texts = 'negotiation:shared.actions.requestPayment.modal';

export const useNegotiationBuyerRequest = ({
  channelId = '',
  notification,
  numberOfPets,
  paymentType,
  onSuccess,
  onError,
}: Options) => {
  const [request, { loading }] = useChatNegotiationRequestPaymentMutation({
    onError: (error) => {
      notification.graphqlErrorNotification(error);
      onError?.();
    },
  });
  const context = getPetContextPath(numberOfPets);
  return {
    translations: {
      heading: `${texts}.${context}heading`,
      subheading: `${texts}.${context}subheading`,
      button: `${texts}.buttonText`,
    },
    loading,
    disabledSubmit: loading,
    handleClick: async () => {
      const { data } = await request({
        variables: { input: { channelId, ...(paymentType && { paymentType }) } },
      });
      if (!data) return;
      const result = data.requestNegotiation;
      tellOutcome({ notification, action: 'requestPayment', result, onSuccess, onError });
    },
  };
};
