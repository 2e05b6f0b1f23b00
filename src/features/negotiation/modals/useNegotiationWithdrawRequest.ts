import { getPetContextPath } from '@/features/payments/getPetContextPath';
import { useChatNegotiationWithdrawMutation } from '../negotiation.generated';
import { type Notification, tellOutcome } from './tellOutcome';

type Options = {
  channelId?: string;
  notification: Notification;
  numberOfPets?: number;
  onSuccess: () => void;
};

const texts = 'negotiation:shared.actions.withdrawRequest.modal';

export const useNegotiationWithdrawRequest = ({
  channelId = '',
  notification,
  numberOfPets,
  onSuccess,
}: Options) => {
  const [withdraw, { loading }] = useChatNegotiationWithdrawMutation({
    onError: notification.graphqlErrorNotification,
  });
  const context = getPetContextPath(numberOfPets);
  return {
    loading,
    translations: {
      heading: `${texts}.${context}heading`,
      subheading: `${texts}.${context}subheading`,
      button: `${texts}.buttonText`,
    },
    disabledSubmit: loading,
    handleClick: async () => {
      const { data } = await withdraw({ variables: { input: { channelId } } });
      if (!data) return;
      tellOutcome({ notification, action: 'withdrawRequest', result: data.withdrawNegotiation, onSuccess });
    },
  };
};
