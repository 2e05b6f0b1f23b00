import {
  getEnvValue,
  parseBooleanEnv,
  parseDateISO,
  parseEnum,
  parseFloatEnv,
  parseFloatEnvIfExists,
  parseIntEnv,
  parseStringfiedJsonEnv,
  parseTimeIntervalEnv,
} from './envParsers';
import { toDays } from './timeUnits';

const parseDays = (text: string) => toDays(parseTimeIntervalEnv(text));

test.each<[(text: string) => unknown, string, unknown]>([
  [parseIntEnv, '12px', 12],
  [parseIntEnv, '0x1A', 26],
  [parseFloatEnv, ' -1.5e2 m', -150],
  [(text) => parseFloatEnvIfExists(text, 3), 'none', 3],
  [parseBooleanEnv, 'true', true],
  [parseBooleanEnv, 'false', false],
  [parseDays, '14d', 14],
  [parseDays, '36h', 1.5],
  [parseDays, '90m', 0.0625],
  [parseDays, '0d', 0],
  [parseDateISO, '2026-01-02T03:04:05Z', new Date('2026-01-02T03:04:05Z')],
  [parseStringfiedJsonEnv, '{"a":1}', { a: 1 }],
  [parseStringfiedJsonEnv, '{', undefined],
])('%p reads %p', (parse, text, value) => {
  expect(parse(text)).toEqual(value);
});

const interval = 'Expected string like: "123d", "123h", "123m", "123s" but got: ';

test.each<[(text: string) => unknown, string, string]>([
  [parseIntEnv, 'x1', 'Invalid int value received: x1'],
  [parseFloatEnv, '', 'Invalid float value received: '],
  [parseBooleanEnv, 'TRUE', 'Expected "true" or "false", got: "TRUE"'],
  [parseEnum({ A: 'a', B: 'b' }), 'c', 'Expected one of: "a", "b", got: "c"'],
  ...['14D', '14 d', '1.5d', '-1d', 'd', '', '1d2h'].map(
    (text) => [parseDays, text, `${interval}"${text}"`] as [(text: string) => unknown, string, string],
  ),
  [parseDateISO, 'soon', 'Error during parsing a date value: soon'],
  [
    () => getEnvValue('NOT_SET', parseIntEnv),
    '',
    'Configuration error for "NOT_SET" environment variable. Details: Invalid int value received: ',
  ],
])('%p refuses %p', (parse, text, message) => {
  expect(() => parse(text)).toThrow(new Error(message));
});
