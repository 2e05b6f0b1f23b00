import { format } from 'date-fns/format';
import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { fromUtcMidnightISO } from '@/shared-frontend/format/utcMidnight';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import type { OwnPetParent } from '../petParentParams';

const inUnit = (value: number | null | undefined, unit: string) =>
  value == null || !unit ? '' : `${value} ${unit}`;

const join = (parts: string[], sign: string) => parts.filter(Boolean).join(` ${sign} `);

export const formatPetParentMeasurements = ({ weight, height }: Pick<OwnPetParent, 'weight' | 'height'>) =>
  join([inUnit(weight, marketplace.units.weight), inUnit(height, marketplace.units.height)], '·');

export const formatPetParentDateOfBirth = (dateOfBirth: string) =>
  format(fromUtcMidnightISO(dateOfBirth), 'MMM d, yyyy');

/** Birthday and measurements, as far as known. */
export const describeDetails = (petParent: OwnPetParent) =>
  join(
    [
      petParent.dateOfBirth ? formatPetParentDateOfBirth(petParent.dateOfBirth) : '',
      formatPetParentMeasurements(petParent),
    ],
    '·',
  );

export const getBreedName = ({ breedKey }: Pick<OwnPetParent, 'breedKey'>) =>
  breedKey ? t(makeAttributeOptionKey(breedKey)) : '';

export const describeBreedAndDetails = (petParent: OwnPetParent) =>
  join([getBreedName(petParent), describeDetails(petParent)], '•');
