import type { MinimalUserFragment } from '@/services/user/user.generated';
import type { GeneralInformationsInput } from '@/shared-common/schema.generated';
import { areNamesLocked, type DetailName, type DetailsValues, type IdVerification } from './detailsFields';

/** What is sent of a form that shows these names. A name that the user can't change is the stored one. */
export const toDetailsInput = (
  values: DetailsValues,
  names: DetailName[],
  { generalInformations: held }: MinimalUserFragment,
  check: IdVerification,
): GeneralInformationsInput => {
  const shown = Object.fromEntries(names.map((name) => [name, values[name].trim()]));
  const { firstName, lastName, profileName = held?.profileName } = shown;
  const isLocked = areNamesLocked(check);
  return {
    ...shown,
    ...(values.type && { type: values.type }),
    firstName: (!isLocked && firstName) || held?.firstName,
    lastName: (!isLocked && lastName) || held?.lastName,
    ...(profileName != null && { profileName }),
  };
};
