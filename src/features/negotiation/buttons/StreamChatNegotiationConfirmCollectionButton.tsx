import { useNavigation } from '@react-navigation/native';
import {
  CONFIRM_COLLECTION_ROUTE,
  type ConfirmCollectionRouteParams,
} from '@/features/payments/paymentsRoutes';
import { Button } from '@/mobile-ui-library/button/Button';
import { ROOT_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import type { NegotiationViewModel } from '../model/useNegotiation';

type Props = Pick<NegotiationViewModel, 'channel' | 'listing' | 'pet' | 'pets'> &
  Pick<
    ConfirmCollectionRouteParams,
    'petPaymentId' | 'daysToCollection' | 'recommendedCollectionDate' | 'category'
  > & {
    channelId?: string;
    isDisabled: boolean;
    translationKey?: string;
    testId?: string;
  };

export const StreamChatNegotiationConfirmCollectionButton = ({
  channelId = '',
  isDisabled,
  translationKey = '',
  petPaymentId,
  daysToCollection,
  recommendedCollectionDate,
  category,
  testId,
  channel,
  listing,
  pet,
  pets,
}: Props) => {
  const navigation = useNavigation();
  const open = () => {
    const params: ConfirmCollectionRouteParams = {
      channelId,
      numberOfPets: pets.length,
      petPaymentId,
      daysToCollection,
      recommendedCollectionDate,
      category,
      listingSlug: listing.slug,
      metadata: { channel, listing, pet },
    };
    navigation.navigate(ROOT_ROUTE.ConfirmCollection, {
      screen: CONFIRM_COLLECTION_ROUTE.NegotiationConfirmCollectionModal,
      params,
    });
  };
  return (
    <Button testID={testId} disabled={isDisabled} onPress={open}>
      {t(translationKey)}
    </Button>
  );
};
