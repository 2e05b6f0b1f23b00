import { parseTimeIntervalEnv } from './parseTimeIntervalEnv';
import { toDays } from './timeUnits';

test.each([
  ['14d', 14],
  ['36h', 1.5],
  ['90m', 0.0625],
  ['0d', 0],
])('%s is %p days', (text, days) => {
  expect(toDays(parseTimeIntervalEnv(text))).toBe(days);
});

test.each(['14D', '14 d', '1.5d', '-1d', 'd', '', '1d2h'])('"%s" is no duration', (text) => {
  expect(() => parseTimeIntervalEnv(text)).toThrow(
    new Error(`Expected string like: "123d", "123h", "123m", "123s" but got: "${text}"`),
  );
});
