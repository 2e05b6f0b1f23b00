import { UserTypeEnum } from '@/shared-common/schema.generated';

const names = ['firstName', 'lastName'] as const;

const fieldsOfType = {
  [UserTypeEnum.Breeder]: [...names, 'profileName'],
  [UserTypeEnum.Rescue]: [...names, 'charityName', 'charityId'],
  [UserTypeEnum.CompanyFree]: [...names, 'companyName', 'companyId'],
} as const;

export type AccountField = (typeof names)[number] | (typeof fieldsOfType)[keyof typeof fieldsOfType][number];

export const allAccountFields: readonly string[] = Object.values(fieldsOfType).flat();

/** What each type of account tells of itself, in the order of the form. */
export const accountFieldsOf = (type?: string | null): readonly AccountField[] =>
  fieldsOfType[type as keyof typeof fieldsOfType] ?? names; // any other type has the names alone
