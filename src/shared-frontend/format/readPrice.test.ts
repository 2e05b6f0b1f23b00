import { readPrice } from './readPrice';

test.each<[string, number | undefined]>([
  ['1500', 1500],
  ['1,000', 1000],
  ['1.000', 1000],
  ['1 000', 1000],
  ['1.250.000', 1250000],
  ['12,345.60', 12345.6],
  ['12.345,60', 12345.6],
  ['99,5', 99.5],
  ['99.50', 99.5],
  ['0,500', 0.5],
  ['£1,000', 1000],
  ['45\u00a0000\u00a0kr', 45000],
  ['1000,', 1000],
  ['-1', -1],
  ['0', 0],
  ['', undefined],
  ['.', undefined],
  ['1.2.3', undefined],
  ['ten', undefined],
  ['1,,200', undefined],
  ['1e3', undefined],
  ['12,34,567', undefined],
  ['1,2000', undefined],
  ['1234,567', undefined],
  ['1,250.000', undefined],
  ['$12,345', 12345],
  ['12.345 €', 12345],
])('%s', (text, price) => {
  expect(readPrice(text)).toBe(price);
});
