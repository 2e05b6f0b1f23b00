/*
 * Compares what each open route was opened for with the present state of the reservation, and sets
 * isOutdated in the params of those that differ. It closes nothing.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { getReservationKey } from '../model/getReservationKey';
import type { NegotiationViewModel } from '../model/useNegotiation';
import type { OpenedFor } from '../negotiationParams';

type Route = { key: string; params?: object };

const isOutdated = ({ params = {} }: Route, view: NegotiationViewModel) => {
  const { channelId, reservation, isSellerKycConfirmed }: Partial<OpenedFor> = params;
  if (!reservation || channelId !== view.channel.channelId) return false;
  // A window opened without a recorded verification has undefined here, which doesn't count as a
  // change.
  const hasVerificationChanged =
    isSellerKycConfirmed !== undefined && isSellerKycConfirmed !== view.listing.isSellerVerified;
  return hasVerificationChanged || reservation !== getReservationKey(view);
};

/** Tells the windows over the conversation that the reservation has moved on since they were opened. */
export const useMarkOutdatedWindows = (view?: NegotiationViewModel) => {
  const navigation = useNavigation();
  const markOutdated = useEffectEvent(() => {
    const routes: Route[] = navigation.getState()?.routes ?? [];
    const outdated = view ? routes.filter((route) => isOutdated(route, view)) : [];
    // The source key aims the params at that very route; without it they would go to the focused
    // one.
    for (const { key } of outdated)
      navigation.dispatch({ ...CommonActions.setParams({ isOutdated: true }), source: key });
  });
  const reservation = view ? getReservationKey(view) : '';
  const isSellerVerified = view?.listing.isSellerVerified;
  // Runs again only when one of these two values changes, while markOutdated still reads the
  // latest view.
  useEffect(() => markOutdated(), [reservation, isSellerVerified]);
};
