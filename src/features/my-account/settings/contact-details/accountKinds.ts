import type { MinimalUserFragment } from '@/services/user/user.generated';
import { UserTypeEnum } from '@/shared-common/schema.generated';

type Account = Pick<MinimalUserFragment, 'generalInformations' | 'marketerId' | 'isFullServiceBreeder'>;

const typeOf = (user: Account) => user.generalInformations?.userType?.type;

export const isMarketer = (user: Account) =>
  typeOf(user) === UserTypeEnum.Marketer || Boolean(user.marketerId);

/** A breeder whose account a marketer runs. */
export const isMarketerBreederAccount = (user: Account) =>
  typeOf(user) === UserTypeEnum.Breeder && Boolean(user.marketerId);

/** People who look after their account themselves, whatever its type. */
export const isSelfServiceBreeder = (user: Account) => !user.isFullServiceBreeder && !isMarketer(user);
