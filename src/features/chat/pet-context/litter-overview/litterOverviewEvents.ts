/*
 * Turns what happens in the litter overview into analytics events with their property names, and
 * works out the differences and durations they report.
 */
import { amplitude } from '@/services/analytics/amplitude';

/**
 * Keeps the order of the first list.
 */
const without = (ids: readonly string[], others: readonly string[]) =>
  ids.filter((id) => !others.includes(id));

export const chatLitterOverviewViewedAmplitudeEvent = ({
  channelId,
  isSeller,
}: {
  channelId: string;
  isSeller: boolean;
}) => amplitude.chatLitterOverviewViewed({ 'Channel ID': channelId, 'Is Seller': isSeller });

export type ConfirmedOverview = {
  channelId: string;
  currentPetIds: readonly string[];
  selectedPetIds: readonly string[];
};

export const chatLitterOverviewConfirmedAmplitudeEvent = ({
  channelId,
  currentPetIds,
  selectedPetIds,
}: ConfirmedOverview) => {
  // From pets a and b to b and c, c is added and a is removed, so there is a net change. The same
  // pets in another order give two empty lists and none.
  const added = without(selectedPetIds, currentPetIds);
  const removed = without(currentPetIds, selectedPetIds);
  return amplitude.chatLitterOverviewConfirmed({
    'Channel ID': channelId,
    'Net Change': added.length + removed.length > 0,
    'Pet Ids Added': added,
    'Pet Ids Removed': removed,
  });
};

export type ToggledPet = { channelId: string; petId: string; isAdding: boolean };

export const chatLitterOverviewPetToggledAmplitudeEvent = ({ channelId, petId, isAdding }: ToggledPet) =>
  amplitude.chatLitterOverviewPetToggled({
    'Channel ID': channelId,
    'Toggle Action': isAdding ? 'Added' : 'Removed',
    'Toggled Pet Id': petId,
  });

export type DismissedOverview = {
  channelId: string;
  hasPendingChange: boolean;
  isSeller: boolean;
  /**
   * Milliseconds from Date.now(), as the time open is taken against the same clock. Whole seconds
   * are reported, rounded down: 2900 ms become 2.
   */
  openedAtMs: number;
};

export const chatLitterOverviewDismissedAmplitudeEvent = ({
  channelId,
  hasPendingChange,
  isSeller,
  openedAtMs,
}: DismissedOverview) =>
  amplitude.chatLitterOverviewDismissed({
    'Channel ID': channelId,
    'Had Pending Change': hasPendingChange,
    'Is Seller': isSeller,
    'Time Open Seconds': Math.floor((Date.now() - openedAtMs) / 1000),
  });
