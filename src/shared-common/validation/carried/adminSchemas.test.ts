import type { AnySchema } from 'yup';
import {
  UserEditAdminPanelSchema,
  UserGeneralInformationsAdminPanelSchema,
} from '@/shared-common/validation/carried/adminUserSchemas';
import {
  KCLicenseInputAdminPanelSchema,
  LisenseInputAdminPanelSchema,
} from '@/shared-common/validation/carried/adminUserUpdateSchema';
import { listingSchemas, userSchemas } from '@/shared-common/validation/carried/schemaCollections';
import { failuresOf } from '@/shared-common/validation/testing/failuresOf';

const id = '0b1f8bd0-3c5e-4f0a-9d3c-8a7f5e2b1c4d';
const { AddListingModerationActionSchema, CloseListingSurveySchema, SetCategoryWhitelistSchema } =
  listingSchemas;
const { RegisterAdministrationUserSchema, UpdateAdministrationUserSchema } = userSchemas;

const admin = { email: 'a@mail.com', role: 'Admin', firstName: 'Ann', lastName: 'Lee' };
const newPassword = { password: 'Abcdefg!', confirmPassword: 'Abcdefg?' };
const action = { reason: 'Spam', action: 'Block' };
const media = listingSchemas.getSetListingMediaSchema({
  marketplace: { listing: { imageUploadLimit: 2, videoUploadLimit: 1 } },
});
const forSale = { listingId: id, listingType: 'pets.listingType.forSale' };

test.each<[string, AnySchema, unknown, string[]]>([
  [
    'a user is no administrator',
    RegisterAdministrationUserSchema,
    { input: { ...admin, role: 'User', password: 'Abcdefg!' } },
    ['input.role: field.oneOf'],
  ],
  ['an administrator keeps the password', UpdateAdministrationUserSchema, { input: { ...admin, id } }, []],
  [
    'a new password is confirmed',
    UpdateAdministrationUserSchema,
    { input: { ...admin, id, password: newPassword } },
    ['input.password.confirmPassword: field.matchPassword'],
  ],
  [
    'the panel takes any password',
    UserEditAdminPanelSchema,
    { ...admin, role: 'User', password: { password: 'a' } },
    [],
  ],
  [
    'a profile name is a text',
    UserGeneralInformationsAdminPanelSchema(),
    { ...admin, profileName: 5 },
    ['profileName: value must be a string'],
  ],
  ['a licence without its number', LisenseInputAdminPanelSchema, { number: '', isValid: true }, []],
  [
    'a licence with a short number',
    KCLicenseInputAdminPanelSchema,
    { number: '12' },
    ['number: field.minValue'],
  ],
  [
    'a licence that has run out',
    KCLicenseInputAdminPanelSchema,
    { expiryDate: new Date(0) },
    ['expiryDate: field.dateLaterThan'],
  ],

  [
    'a reason of two letters',
    AddListingModerationActionSchema,
    { ...action, reason: ' ab ' },
    ['reason: field.minLength'],
  ],
  [
    'a listing type by its name',
    SetCategoryWhitelistSchema,
    { categoryId: '1', options: ['ForSale'] },
    ['options[0]: field.oneOf'],
  ],
  ['a survey without a rating', CloseListingSurveySchema, {}, ['rating: field.required']],
  [
    'a pet for sale without a picture',
    media,
    { ...forSale, images: [] },
    ['images: addListing:mediaUploadForm.error.imagesRequired'],
  ],
  ['a pet that is looked for', media, { ...forSale, listingType: 'pets.listingType.wanted', images: [] }, []],
  ['too many pictures', media, { ...forSale, images: [id, id, id] }, ['images: field.maxArrayLength']],
  ['as many, one of them of the mother', media, { ...forSale, motherImageId: id, images: [id, id, id] }, []],
])('%s', (_case, schema, value, expected) => {
  expect(failuresOf(schema, value)).toEqual(expected);
});

test('nobody is notified unless asked', () => {
  expect(AddListingModerationActionSchema.cast(action)).toMatchObject({ notifyUser: false });
});
