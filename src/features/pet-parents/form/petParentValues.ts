/*
 * Translates between a stored pet parent, the values of the form and the inputs of the two
 * mutations. makeInitialValues fills the form, toCreateInput sends all that is known, and
 * toUpdateInput builds the initial values again to find out what was changed. Texts are trimmed
 * only on the way out.
 */
import { equal } from '@wry/equality';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import type {
  CreatePetParentInput,
  ParentType,
  UpdatePetParentInput,
} from '@/shared-common/schema.generated';
import type { OwnPetParent } from '../petParentParams';
import { readHeight } from './AddPetParentSchema';

export type PetParentFormValues = {
  name: string;
  /**
   * Text as it was typed, with a comma or a point; readHeight makes the number.
   */
  height: string;
  description: string;
  dateOfBirth?: Date;
  /** The id of an uploaded file, or of the stored photo. */
  photo?: string;
  breedKey: string;
  categoryKey: string;
};

export const DEFAULT_PET_PARENT_FORM_VALUES: PetParentFormValues = {
  name: '',
  height: '',
  description: '',
  breedKey: '',
  categoryKey: PetsSubcategory.Dogs,
};

/**
 * Missing texts become empty ones, which text fields need. A height is tested against null and not
 * for truth, so that 36 becomes '36' and a stored 0 would still be shown.
 */
export const makeInitialValues = (petParent: OwnPetParent): PetParentFormValues => ({
  name: petParent.name ?? '',
  height: petParent.height == null ? '' : String(petParent.height),
  description: petParent.description ?? '',
  ...(petParent.dateOfBirth && { dateOfBirth: new Date(petParent.dateOfBirth) }),
  ...(petParent.media?.[0] && { photo: petParent.media[0].id }),
  breedKey: petParent.breedKey ?? '',
  categoryKey: petParent.categoryKey ?? '',
});

const readDate = ({ dateOfBirth }: PetParentFormValues) => dateOfBirth?.toISOString();

/**
 * A field without a value is undefined and so drops out of the JSON that is sent. A description of
 * blanks counts as none.
 */
export const toCreateInput = (values: PetParentFormValues, parentType: ParentType): CreatePetParentInput => ({
  parentType,
  name: values.name.trim(),
  dateOfBirth: readDate(values),
  height: readHeight(values.height),
  description: values.description.trim() || undefined,
  mediaId: values.photo,
  breedKey: values.breedKey,
  categoryKey: values.categoryKey,
});

/**
 * What was changed in the form. Null takes away what was stored; all that is left out stays as another device may have
 * set it meanwhile.
 */
export const toUpdateInput = (values: PetParentFormValues, stored: OwnPetParent): UpdatePetParentInput => {
  // Compared are the values of the form, not the ones to be sent, and by content: a birthday is a
  // new Date object on each side and would otherwise always seem changed.
  const before = makeInitialValues(stored);
  const ifChanged = <TValue>(name: keyof PetParentFormValues, value: TValue) =>
    equal(values[name], before[name]) ? undefined : value;
  // The form shows the first photo; the others stay behind it.
  const photos = [
    ...(values.photo ? [values.photo] : []),
    ...(stored.media ?? []).slice(1).map(({ id }) => id),
  ];
  // An emptied height or description must become null, as undefined would mean unchanged. With
  // photos a and b stored and c uploaded, mediaIds is [c, b]; with a still in place it is left
  // out. The category isn't part of an update.
  return {
    name: ifChanged('name', values.name.trim()),
    dateOfBirth: ifChanged('dateOfBirth', readDate(values)),
    height: ifChanged('height', readHeight(values.height) ?? null),
    description: ifChanged('description', values.description.trim() || null),
    mediaIds: ifChanged('photo', photos),
    breed: ifChanged('breedKey', values.breedKey),
  };
};
