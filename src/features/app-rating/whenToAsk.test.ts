import { countLaunch, countQuestion, isTimeToAsk, type RatingRecord } from './whenToAsk';

const now = new Date('2026-06-01T12:00:00Z');
const before = (days: number) => new Date(now.getTime() - days * 86_400_000).toISOString();
const record = (changes: Partial<RatingRecord>): RatingRecord => ({
  loginCount: 30,
  lastLoginDate: before(1),
  numberOfQueries: 0,
  lastTimeQueried: null,
  ...changes,
});

test.each([
  ['the first ever', undefined, 1],
  ['six hours after the last', record({ lastLoginDate: before(0.25) }), 30],
  ['twelve hours after the last', record({ lastLoginDate: before(0.5) }), 31],
  ['after the clock was set back', record({ lastLoginDate: before(-3) }), 30],
])('a launch, %s', (_name, stored, loginCount) => {
  expect(countLaunch(stored, now).loginCount).toBe(loginCount);
});

test.each([
  ['on the first launch', undefined, false],
  ['on the launch that makes it ten', record({ loginCount: 9 }), false],
  ['on the next', record({ loginCount: 10 }), true],
  ['100 days after the last time', record({ numberOfQueries: 1, lastTimeQueried: before(100) }), false],
  ['121 days after', record({ numberOfQueries: 1, lastTimeQueried: before(121) }), false],
  ['122 days after', record({ numberOfQueries: 1, lastTimeQueried: before(122) }), true],
  ['a fourth time', record({ numberOfQueries: 3, lastTimeQueried: before(999) }), false],
])('whether people are asked %s', (_name, stored, isAsked) => {
  expect(isTimeToAsk(stored, now)).toBe(isAsked);
});

test('a question is remembered with its day', () => {
  expect(countQuestion(record({ numberOfQueries: 1 }), now)).toEqual(
    record({ numberOfQueries: 2, lastTimeQueried: now.toISOString() }),
  );
});
