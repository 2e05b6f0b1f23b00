import { isLicenseChanged, toLicenseValues } from './licenseValues';

const stored = {
  isValid: true,
  number: 'A-1',
  authorityName: null,
  expiryDate: '2030-03-31',
  licensePhotoId: 'photo',
};
const names = ['isValid', 'number', 'authorityName', 'expiryDate', 'licensePhoto'];
const held = toLicenseValues(stored, names);

test.each([
  ['nothing', {}, false],
  ['a date of the same moment', { expiryDate: new Date('2030-03-31T00:00:00Z') }, false],
  ['another date', { expiryDate: new Date('2031-03-31') }, true],
  ['another photo', { licensePhoto: 'new' }, true],
  ['the mark taken back', { isValid: false }, true],
])('a licence goes to the operator only when it differs: %s', (_name, changes, expected) => {
  expect(isLicenseChanged({ ...held, ...changes }, stored, names)).toBe(expected);
});

test('a site that asks for less compares less', () => {
  expect(toLicenseValues(stored, ['number'])).toEqual({ number: 'A-1' });
  expect(isLicenseChanged({ number: 'A-1' }, stored, ['number'])).toBe(false);
});
