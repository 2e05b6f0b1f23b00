import { UserTypeEnum } from '@/shared-common/schema.generated';
import { generateLink } from './generateLink';
import { type PublicUser, slugForUser } from './userHandle';

const queryKeys = ['ostrell_source'];

/** Links to a public profile; some types of user have a path of their own. */
export const generateUserLink = (
  userTemplate: string,
  breederTemplate?: string | null,
  marketplace?: { indexedUserProfileTypes: readonly string[] },
) => {
  const linkUser = generateLink(userTemplate, queryKeys, { skipTransform: queryKeys });
  const linkBreeder = generateLink(breederTemplate ?? userTemplate, queryKeys, { skipTransform: queryKeys });

  return (
    userOrSlug: PublicUser | string,
    anchor?: string | null,
    ostrell_source?: string | null,
  ): string => {
    const isSlug = typeof userOrSlug === 'string';
    const type = isSlug ? UserTypeEnum.Individual : userOrSlug.generalInformations?.userType?.type;
    const isIndexed = marketplace?.indexedUserProfileTypes.includes(type ?? '');
    const link = (isIndexed ? linkBreeder : linkUser)({
      slug: isSlug ? userOrSlug : slugForUser(userOrSlug),
      ostrell_source,
    });
    return anchor ? `${link}#${anchor}` : link;
  };
};
