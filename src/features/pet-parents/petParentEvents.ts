import { amplitude } from '@/services/analytics/amplitude';
import type { ParentType } from '@/shared-common/schema.generated';

export const addPetParentStartedAmplitudeEvent = (parentType: ParentType) =>
  amplitude.addPetParentStarted({ 'Parent Type': parentType });

export const sendPetParentAddedAmplitudeEvent = (parentType: ParentType) =>
  amplitude.petParentAdded({ 'Parent Type': parentType });
