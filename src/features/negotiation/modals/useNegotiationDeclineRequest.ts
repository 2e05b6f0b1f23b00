import { getPetContextPath } from '@/features/payments/getPetContextPath';
import { useChatNegotiationDeclineMutation } from '../negotiation.generated';
import { type Notification, tellOutcome } from './tellOutcome';

type Options = {
  channelId?: string;
  notification: Notification;
  numberOfPets?: number;
  onSuccess: () => void;
};

const texts = 'negotiation:shared.actions.declineRequest.modal';

export const useNegotiationDeclineRequest = ({
  channelId = '',
  notification,
  numberOfPets = 0,
  onSuccess,
}: Options) => {
  const [decline, { loading }] = useChatNegotiationDeclineMutation({
    onError: notification.graphqlErrorNotification,
  });
  return {
    loading,
    translations: {
      heading: numberOfPets > 1 ? `${texts}.multiPetContext.heading` : `${texts}.newHeading`,
      subheading: `${texts}.${getPetContextPath(numberOfPets)}subheading`,
      benefitsIntro: `${texts}.benefitsIntro`,
      benefits: [`${texts}.benefit1`, `${texts}.benefit2`, `${texts}.benefit3`],
      button: `${texts}.confirmButton`,
    },
    disabledSubmit: loading,
    handleClick: async () => {
      const { data } = await decline({ variables: { input: { channelId } } });
      if (!data) return;
      tellOutcome({
        notification,
        action: 'declineRequest',
        result: data.declineSellerNegotiation,
        onSuccess,
      });
    },
  };
};
