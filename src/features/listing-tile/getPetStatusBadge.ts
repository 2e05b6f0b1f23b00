/*
 * Pairs each pet status with badge colours and decides which statuses deserve a badge.
 * ListingTileBadges asks the second question before it draws anything.
 */
import type { ColorName } from '@/mobile-ui-library/theme/theme';
import { PetStatus } from '@/shared-common/enums/PetStatus';

type BadgeColors = { textColor: ColorName; backgroundColor: ColorName };

const gone: BadgeColors = { textColor: 'grey-500', backgroundColor: 'grey-100' };

/**
 * The Record over PetStatus makes the compiler demand colours for each status, including
 * Available, which the check below keeps from being shown.
 */
export const petStatusMap: Record<PetStatus, BadgeColors> = {
  Available: { textColor: 'teal-700', backgroundColor: 'teal-100' },
  Reserved: { textColor: 'blue-500', backgroundColor: 'blue-100' },
  Rehomed: gone,
  Deleted: gone,
};

export const getPetStatusBadge = (status: PetStatus) => petStatusMap[status];

/** What is for sale is available: only the exceptions are worth a badge. */
export const shouldDisplayPetStatusBadge = (status: PetStatus) => status !== PetStatus.Available;
