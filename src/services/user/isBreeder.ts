import { UserTypeEnum } from '@/shared-common/schema.generated';
import type { MinimalUserFragment } from './user.generated';

type MaybeUser = Pick<MinimalUserFragment, 'generalInformations'> | undefined;

const typeOf = (user: MaybeUser) => user?.generalInformations?.userType?.type;

/** A featured breeder doesn't count. */
export const isBreeder = (user: MaybeUser) => typeOf(user) === UserTypeEnum.Breeder;

export const isBreederOrFeaturedBreeder = (user: MaybeUser) =>
  isBreeder(user) || typeOf(user) === UserTypeEnum.FeaturedBreeder;
