import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import type { NegotiationViewModel } from '../model/useNegotiation';
import type { AcceptPaymentRouteParams } from '../negotiationParams';

type Pets = Partial<Pick<NegotiationViewModel, 'pets'>>;

const idsOf = ({ pets = [] }: Pets) =>
  pets
    .map(({ id }) => id)
    .sort()
    .join();

/**
 * The buyer may choose other pets while the seller types a price. It would then count for all of them, so the
 * seller is led back to the conversation, which tells of the choice.
 */
export const useCloseOutdatedPriceForm = (view: Pets = {}) => {
  const navigation = useNavigation();
  const petIds = idsOf(view);
  const closeOutdated = useEffectEvent(() => {
    const { key: target, routes = [] } = navigation.getState() ?? {};
    const form = routes.find(
      ({ name }) => name === STREAM_CHAT_ROUTE.ChatNegotiationAcceptPaymentModalScreen,
    );
    if (!form || idsOf((form.params ?? {}) as Partial<AcceptPaymentRouteParams>) === petIds) return;
    navigation.dispatch({ ...StackActions.pop(), source: form.key, target });
  });
  useEffect(() => closeOutdated(), [petIds]);
};
