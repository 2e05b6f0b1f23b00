import { PetStatus } from '@/shared-common/schema.generated';
import type { HighlightedValue, ListingDetail } from '@/shared-frontend/listings/makeHighlightedAttributes';

type Price = { amount?: number | null; currency?: string | null };

export type LitterPet = {
  id: string;
  name?: string | null;
  gender?: string | null;
  status?: PetStatus | null;
  price?: Price | null;
  media?: { images?: ({ url?: string | null } | null)[] | null } | null;
};

/** How the platform writes and finds things. */
export type LitterFormats = {
  formatPrice: (price: Price) => string;
  formatGender: (gender?: string | null) => string | undefined;
  resolveImageUrl: (src: string) => string | undefined;
  /** Where pets have pages of their own. */
  getPetUrl?: (pet: LitterPet) => string | undefined;
};

export type PetListItem = {
  id: string;
  name: string;
  gender?: string;
  genderIconName?: string;
  imageUrl?: string;
  formattedPrice?: string;
  isSelected: boolean;
  isReserved: boolean;
  isRehomed: boolean;
  petUrl?: string;
};

export type LitterSummary = {
  name?: string;
  imageUrl?: string;
  petUrl?: string;
  breed?: string;
  details: ListingDetail[];
};

const iconNames: Record<string, 'Male' | 'Female' | undefined> = { male: 'Male', female: 'Female' };

export const getGenderIconName = (gender?: string | null) => iconNames[gender?.split('.').pop() ?? ''];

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

export const buildPetListItem = (
  pet: LitterPet,
  {
    selectedPetIds,
    listingImage,
    ...formats
  }: LitterFormats & { selectedPetIds: readonly string[]; listingImage?: string },
): PetListItem => {
  const src = pet.media?.images?.[0]?.url || listingImage;
  return {
    id: pet.id,
    name: pet.name ?? '',
    gender: formats.formatGender(pet.gender),
    genderIconName: getGenderIconName(pet.gender),
    imageUrl: src && formats.resolveImageUrl(src),
    formattedPrice: pet.price?.amount ? formats.formatPrice(pet.price) : undefined,
    isSelected: selectedPetIds.includes(pet.id),
    isReserved: pet.status === PetStatus.Reserved,
    isRehomed: pet.status === PetStatus.Rehomed,
    petUrl: formats.getPetUrl?.(pet),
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

type Role = { isSeller: boolean; isReadOnly: boolean; isMultiPetMode: boolean };

export const getPetListHeadingKey = ({ isSeller, isReadOnly, isMultiPetMode }: Role) => {
  if (isSeller) return 'chat:petContext.litterOverview.petListHeadingSeller';
  if (isReadOnly) return 'chat:petContext.litterOverview.petListHeadingReadOnly';
  return isMultiPetMode
    ? 'chat:petContext.litterOverview.petListHeadingBuyerMultiPet'
    : 'chat:petContext.litterOverview.petListHeadingBuyer';
};
