import { toLicenseInput, toLicenseValues } from './licenseValues';

test('a licence has the fields that the site asks for, and goes out with its date as a text', () => {
  const stored = {
    isValid: true,
    number: 'A-1',
    authorityName: null,
    expiryDate: '2030-03-31',
    licensePhotoId: 'photo',
  };
  expect(Object.keys(toLicenseValues(undefined, ['number', 'expiryDate', 'info']))).toEqual([
    'number',
    'expiryDate',
  ]);
  const names = ['isValid', 'number', 'authorityName', 'expiryDate', 'licensePhoto'];
  expect(toLicenseInput(toLicenseValues(stored, names))).toEqual({
    isValid: true,
    number: 'A-1',
    authorityName: '',
    expiryDate: '2030-03-31T00:00:00.000Z',
    licensePhoto: 'photo',
  });
});
