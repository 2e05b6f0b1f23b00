import { DateTime } from '@/shared-common/DateTime';
import { getPetDateDistance } from '@/shared-frontend/listings/dateDistance';
import { getPetDay } from '@/shared-frontend/listings/usePetDay';
import { inTimeZone } from '../../../scripts/tests/inTimeZone';

const born = '2026-12-24T13:00:00Z';

test.each([
  ['two hours ago', 'Europe/London', '2026-12-24T15:00:00Z', born, {}],
  ['two hours ago, yesterday', 'Europe/Berlin', '2026-12-24T23:30:00Z', '2026-12-24T21:30:00Z', {}],
  ['to be in an hour', 'Europe/London', '2026-12-24T12:00:00Z', born, { day: -1 }],
  ['almost two days ago', 'Europe/London', '2026-12-26T12:59:00Z', born, { day: 1 }],
  ['two days ago', 'Europe/London', '2026-12-26T13:00:00Z', born, { day: 2 }],
  ['today, just after midnight', 'Europe/Berlin', '2026-12-23T23:30:00Z', '2026-12-24', {}],
  ['today, late in America', 'America/Los_Angeles', '2026-12-25T07:00:00Z', '2026-12-24', {}],
  ['yesterday, late in America', 'America/Los_Angeles', '2026-12-25T07:00:00Z', '2026-12-23', { day: 1 }],
])('born %s (%s)', (_name, zone, now, dateOfBirth, age) =>
  inTimeZone(zone, () => {
    const birth = Number(DateTime.toUtcDateTime(dateOfBirth));
    expect(getPetDateDistance(getPetDay(Date.parse(now), birth), birth)).toEqual(age);
  }),
);

test('a card is drawn anew at midnight and at the hour of the birth alone', () => {
  const minutes = Array.from({ length: 2 * 24 * 60 }, (_, minute) => Date.parse(born) + minute * 60_000);
  expect(new Set(minutes.map((now) => getPetDay(now, Date.parse(born)))).size).toBe(4);
});
