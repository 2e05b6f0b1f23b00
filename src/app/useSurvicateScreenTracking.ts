import type { NavigationState, PartialState } from '@react-navigation/native';
import { useState } from 'react';
import { surveys } from '@/platform/surveys';
import { getActiveRouteName } from './getActiveRouteName';

type State = NavigationState | PartialState<NavigationState>;

const makeTracker = () => {
  let current: string | undefined;

  const handleNavigationStateChange = (state?: State) => {
    const next = getActiveRouteName(state);
    if (!next || next === current) return;
    if (current) surveys.leaveScreen(current);
    surveys.enterScreen(next);
    current = next;
  };

  return {
    handleNavigationStateChange,
    handleNavigationReady: (getRootState: () => State | undefined) =>
      handleNavigationStateChange(getRootState()),
    getCurrentScreen: () => current,
  };
};

/** Tells the in-app surveys which screen a person sees: they are aimed by route name. */
export const useSurvicateScreenTracking = () => useState(makeTracker)[0];
