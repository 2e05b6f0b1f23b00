import { DateTime } from '@/shared-common/DateTime';
import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { ParentType } from '@/shared-common/schema.generated';
import { getPetDateDistance } from '@/shared-frontend/listings/dateDistance';
import { getLocalizeDateDistance } from '@/shared-frontend/listings/getLocalizeDateDistance';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';

type Parent = {
  parentType?: ParentType | null;
  breedKey?: string | null;
  dateOfBirth?: string | null;
  height?: number | null;
  weight?: number | null;
};

/** A mother or father in words. What isn't known is left out. */
export const describePetParent = (
  { parentType, breedKey, dateOfBirth, height, weight }: Parent,
  today: number,
) => {
  const { units } = marketplace;
  const born = dateOfBirth ? DateTime.toUtcDateTime(dateOfBirth) : null;
  const isMother = parentType === ParentType.Mother;
  const breed = makeAttributeOptionKey(breedKey);
  return {
    icon: isMother ? 'Female' : 'Male',
    sex: t(`userProfile:parentsSection.parentModal.${isMother ? 'female' : 'male'}`),
    breed: breed && t(breed),
    height: height == null ? '' : `${height}${units.height}`,
    weight: weight == null ? '' : `${weight}${units.weight}`,
    age: born ? getLocalizeDateDistance(getPetDateDistance(today, born), t, { onlyFirstUnit: true }) : '',
  };
};
