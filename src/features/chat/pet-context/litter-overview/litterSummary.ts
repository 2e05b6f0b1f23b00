import { getGenderIconName } from '@/shared-frontend/listings/getGenderIconName';
import type { HighlightedValue, ListingDetail } from '@/shared-frontend/listings/makeHighlightedAttributes';
import type { LitterFormats, LitterPet, PetListItem } from './petListItems';

export type LitterSummary = {
  name?: string;
  imageUrl?: string;
  petUrl?: string;
  breed?: string;
  details: ListingDetail[];
};

export const computeSexMultiValue = (pets: readonly LitterPet[]) =>
  (['Female', 'Male'] as const).flatMap((icon) => {
    const count = pets.filter(({ gender }) => getGenderIconName(gender) === icon).length;
    return count ? [{ icon, value: String(count) }] : [];
  });

export const getLitterPriceRange = (
  pets: readonly LitterPet[],
  formatPrice: LitterFormats['formatPrice'],
): string | undefined => {
  const amounts = pets.flatMap(({ price }) => (price?.amount && price.amount > 0 ? [price.amount] : []));
  const currency = pets.find(({ price }) => price?.currency)?.price?.currency;
  if (!amounts.length || !currency) return undefined;
  const ends = new Set([Math.min(...amounts), Math.max(...amounts)]);
  return [...ends].map((amount) => formatPrice({ amount, currency })).join(' – ');
};

const isAmong = (ids: readonly string[]) => (pet: { id: string }) => ids.includes(pet.id);

export const getSelectedPetsInfo = (
  pets: readonly LitterPet[],
  selectedPetIds: readonly string[],
  { formatPrice, getPetUrl }: Pick<LitterFormats, 'formatPrice' | 'getPetUrl'>,
) => {
  const selected = pets.filter(isAmong(selectedPetIds));
  const [first] = selected;
  const amount = selected.reduce((sum, { price }) => sum + (price?.amount ?? 0), 0);
  return {
    formattedTotalPrice: amount > 0 ? formatPrice({ amount, currency: first?.price?.currency }) : undefined,
    petUrl: first && selected.length === 1 ? getPetUrl?.(first) : undefined,
  };
};

const buildDetails = (values: Record<'dateOfBirth' | 'sex' | 'price', HighlightedValue | undefined>) =>
  Object.entries(values).flatMap(([key, value]) => (value ? [{ key, value }] : []));

type SummaryOptions = {
  pets: readonly LitterPet[];
  visibleItems: readonly PetListItem[];
  selectedPetIds: readonly string[];
  listing: { title?: string };
  listingImage?: string;
  breed?: string;
  age?: string;
  formats: LitterFormats;
  /** "2 selected" */
  makeCountText: (count: number) => string;
};

/** The chosen pets as one: the first of them lends its picture. */
export const buildSelectionSummary = (
  item: PetListItem,
  { pets, selectedPetIds, age, formats, makeCountText }: SummaryOptions,
): LitterSummary => {
  const count = selectedPetIds.length;
  const { formattedTotalPrice, petUrl } = getSelectedPetsInfo(pets, selectedPetIds, formats);
  return {
    ...item,
    name: count > 1 ? makeCountText(count) : item.name,
    petUrl,
    details: buildDetails({
      dateOfBirth: age,
      sex: count > 1 ? computeSexMultiValue(pets.filter(isAmong(selectedPetIds))) : item.gender,
      price: formattedTotalPrice,
    }),
  };
};

/** What stands at the top: the chosen pets, or the litter while there are none. */
export const buildSummary = (options: SummaryOptions): LitterSummary => {
  const { pets, visibleItems, listing, listingImage, breed, age, formats } = options;
  const item = visibleItems.find(({ isSelected }) => isSelected);
  if (item) return { ...buildSelectionSummary(item, options), breed };
  return {
    name: listing.title,
    imageUrl: listingImage,
    breed,
    details: buildDetails({
      dateOfBirth: age,
      sex: computeSexMultiValue(pets),
      price: getLitterPriceRange(pets, formats.formatPrice),
    }),
  };
};
