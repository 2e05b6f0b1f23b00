import type { LayoutChangeEvent } from 'react-native';
import type { ListingRecord } from '@/features/listing-tile/ListingRecord';
import { makeRowLayout } from './makeRowLayout';
import { makeResultRows } from './resultRows';

// Only the height of an event is read, and only the identifier of a listing.
const high = (height: number) => ({ nativeEvent: { layout: { height } } }) as LayoutChangeEvent;
const listing = (id: string) => ({ id }) as ListingRecord;

test('a card keeps the height it was drawn in, and the others are taken to be like the first', () => {
  const rows = makeResultRows([], ['a', 'b', 'c', 'd'].map(listing));
  const { keepHeader, keepRow, getItemLayout } = makeRowLayout();
  keepHeader(high(100));
  rows.slice(0, 2).forEach((row, index) => {
    keepRow(row, high([480, 460][index] ?? 0));
  });
  expect(rows.map((_row, index) => getItemLayout(rows, index))).toEqual([
    { index: 0, offset: 100, length: 480 },
    { index: 1, offset: 580, length: 460 },
    { index: 2, offset: 1040, length: 480 },
    { index: 3, offset: 1520, length: 480 },
  ]);
});
