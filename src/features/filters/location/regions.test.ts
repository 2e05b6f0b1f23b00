/*
 * Checks the translation between ticked boxes and stored exclusions in both directions, and the
 * order in which counties are offered. The cases share one set of options, built so that each
 * country stands for a different shape of data.
 */
import type { ExcludedRegion } from '@/shared-common/filters/ListingsFilters';
import { excludeByRegion1, excludeByRegion2, findTickedRegions, makeRegionOptions } from './regions';

/**
 * England has only named counties, Wales has a nameless one beside Powys, and Jersey has null
 * instead of a list.
 */
const options = [
  {
    adminRegion1: 'England',
    count: 9,
    adminRegion2: [
      { name: 'Kent', count: 2 },
      { name: 'Devon', count: 7 },
    ],
  },
  { adminRegion1: 'Wales', count: 4, adminRegion2: [{ name: 'Powys', count: 4 }, { name: '' }] },
  { adminRegion1: 'Jersey', count: 1, adminRegion2: null },
];
const leaveOut = (adminRegion1: string, ...adminRegion2: string[]): ExcludedRegion => ({
  adminRegion1,
  adminRegion2,
});
const all = { adminRegion1: 'England Wales Jersey', adminRegion2: 'Kent Devon Powys' };

// A country loses its tick once all its counties are left out. The nameless county of Wales cannot
// be left out by name, so Wales stays ticked without Powys.
test.each<[string, ExcludedRegion[], string, string]>([
  ['nothing left out', [], all.adminRegion1, all.adminRegion2],
  ['a county', [leaveOut('England', 'Kent')], 'England Wales Jersey', 'Devon Powys'],
  ['every county of a country', [leaveOut('England', 'Kent', 'Devon')], 'Wales Jersey', 'Powys'],
  ['a country without counties', [leaveOut('Jersey')], 'England Wales', all.adminRegion2],
  ['all named counties beside a nameless one', [leaveOut('Wales', 'Powys')], all.adminRegion1, 'Kent Devon'],
])('ticks with %s', (_case, exclude, adminRegion1, adminRegion2) => {
  expect(findTickedRegions(options, exclude)).toEqual({
    adminRegion1: adminRegion1.split(' '),
    adminRegion2: adminRegion2.split(' '),
  });
});

test('unticking a country leaves out every county of it, and ticks those of the others again', () => {
  expect(excludeByRegion1(options, ['Wales'])).toEqual([
    leaveOut('England', 'Kent', 'Devon'),
    leaveOut('Jersey'),
  ]);
});

// Jersey has no county to untick, so only its earlier entry can keep it out.
test.each([
  ['the last county takes its country with it', ['Powys'], [], [leaveOut('England', 'Kent', 'Devon')]],
  [
    'a country without counties stays left out',
    ['Kent', 'Powys'],
    [leaveOut('Jersey')],
    [leaveOut('England', 'Devon'), leaveOut('Jersey')],
  ],
])('unticking counties: %s', (_case, ticked, exclude, expected) => {
  expect(excludeByRegion2(options, ticked, exclude)).toEqual(expected);
});

// Sorted across countries: Devon 7, Powys 4, Kent 2.
test('counties are offered by their number of adverts', () => {
  expect(makeRegionOptions(options).adminRegion2.map(({ label }) => label)).toEqual([
    'Devon',
    'Powys',
    'Kent',
  ]);
});
