import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { startOfDay } from 'date-fns/startOfDay';
import { Attribute } from '@/shared-common/catalogue/Attribute';
import { DateTime } from '@/shared-common/DateTime';
import { AttributeValueUnit, makeValueToUnit } from '@/shared-common/filters/makeValueToUnit';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { HorseHeightUnit } from '@/shared-common/schema.generated';
import type { Translate } from '@/shared-common/Translate';
import { formatLocalizedDate } from '@/shared-frontend/format/formatLocalizedDate';
import { getPetDateDistance } from '@/shared-frontend/listings/dateDistance';
import { getListingAttributeTranslation } from '@/shared-frontend/listings/getListingAttributeTranslation';
import {
  type DateDistanceOptions,
  getLocalizeDateDistance,
} from '@/shared-frontend/listings/getLocalizeDateDistance';

export type PetAgeDistanceOptions = DateDistanceOptions & {
  includeAgeLabel?: boolean;
  showDobAndAge?: boolean;
};

export type AttributeFormatConfig = {
  marketplace: Pick<MarketplaceConfig, 'units' | 'dateFormat' | 'dateLocale'>;
  translate: Translate;
  /** For when ages and times to leave are told: see `usePetDay`. */
  today: number;
  /** Without them a date of birth isn't shown. */
  petAgeDistanceOptions?: PetAgeDistanceOptions;
  source?: 'listing-tile';
};

type Format = (value: string, config: AttributeFormatConfig) => string | undefined;

const centimetresInHand = 10.16;

const hide: Format = () => undefined;
const keep: Format = (value) => value;
const withUnit =
  (unit: string): Format =>
  (value) =>
    `${value} ${unit}`;
const withSex =
  (key: string): Format =>
  (value, { translate }) =>
    Number(value) ? `${value} ${translate(key)}` : undefined;

const formatHeight: Format = (value, { marketplace }) => {
  const isInHands = marketplace.units.horseHeight === HorseHeightUnit.HandHeight;
  const height = makeValueToUnit(isInHands ? centimetresInHand : 1)(
    Number.parseInt(value, 10),
    AttributeValueUnit.Display,
    2,
  );
  return height ? `${height} ${isInHands ? 'hh' : 'cm'}` : undefined;
};

const formatDateOfBirth: Format = (value, { marketplace, translate, today, petAgeDistanceOptions }) => {
  const date = DateTime.toUtcDateTime(value);
  if (!petAgeDistanceOptions || !date?.getTime()) return undefined;
  const { includeAgeLabel = true, showDobAndAge, ...options } = petAgeDistanceOptions;
  const age = getLocalizeDateDistance(getPetDateDistance(today, date), translate, options);
  if (showDobAndAge) return `${formatLocalizedDate(date, marketplace)} (${age})`;
  // The label's own text ends with a blank.
  return [includeAgeLabel && translate('common:listingAgeLabel').trim(), age].filter(Boolean).join(' ');
};

const formatReadyToLeave: Format = (value, { marketplace, translate, today }) => {
  // A plain date is that day of the calendar wherever the phone is.
  const day = parseISO(value);
  if (!isValid(day)) return undefined;
  return day < startOfDay(today)
    ? translate('listingDetails:petDetails.availableNow')
    : formatLocalizedDate(value, marketplace);
};

const formatBirthYear: Format = (value, { translate, today, source }) => {
  if (source !== 'listing-tile') return value;
  const age = new Date(today).getFullYear() - Number(value);
  return Number.isNaN(age) ? undefined : `${age} ${translate('common:year', { count: age })}`;
};

const formatRooms: Format = (value, { translate }) => {
  const count = Number(value);
  return Number.isNaN(count) ? undefined : translate('common:room', { count });
};

/** Shown in a place of their own, or never. */
const hiddenAttributes = [
  Attribute.media,
  Attribute.petMedia,
  Attribute.petDetails,
  Attribute.petName,
  Attribute.petPrice,
  Attribute.petSex,
  Attribute.petsInLitter,
  Attribute.motherPicture,
  Attribute.description,
  Attribute.title,
  Attribute.location,
  Attribute.phoneNumber,
  Attribute.secondaryPhoneNumber,
  Attribute.preferredContact,
  Attribute.deposit,
  Attribute.depositAmount,
  Attribute.hidePrice,
  Attribute.iDNumber,
  Attribute.certificateNumber,
  Attribute.petVideoLinks,
  Attribute.linkBlup,
  Attribute.sire,
  Attribute.dam,
  Attribute['s-d'],
  Attribute['s-s'],
  Attribute['d-d'],
  Attribute['d-s'],
];

const formats = new Map<string, Format>([
  ...hiddenAttributes.map((name): [string, Format] => [name, hide]),
  [Attribute.buildingYear, keep],
  [Attribute.model, keep],
  [Attribute.brand, keep],
  [Attribute.name, keep],
  [Attribute.totalWeight, withUnit('kg')],
  [Attribute.loadWeight, withUnit('kg')],
  [Attribute.cargoWeight, withUnit('kg')],
  [Attribute.hectars, withUnit('ha')],
  [Attribute.livingArea, withUnit('m²')],
  [Attribute.height, formatHeight],
  [Attribute.dateOfBirth, formatDateOfBirth],
  [Attribute.numberOfMales, withSex('common:male')],
  [Attribute.numberOfFemales, withSex('common:female')],
  [Attribute.microchipID, (value) => value.replaceAll(',', ', ')],
  [Attribute.rooms, formatRooms],
  [Attribute.readyToLeave, formatReadyToLeave],
  [Attribute.birthYear, formatBirthYear],
]);

/** The text of a listing's attribute, or nothing when it isn't to be shown. */
export const getFormattedListingAttributeValue = ({
  name,
  value,
  config,
}: {
  name: string;
  value?: string | null;
  config: AttributeFormatConfig;
}): string | undefined => {
  if (!value) return undefined;
  const format = formats.get(name);
  return format ? format(value, config) : getListingAttributeTranslation({ value }, config.translate);
};
