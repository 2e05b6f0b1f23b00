import {
  getEnvValue,
  parseBooleanEnv,
  parseDateISO,
  parseEnum,
  parseFloatEnv,
  parseFloatEnvIfExists,
  parseIntEnv,
  parseStringfiedJsonEnv,
} from './envParsers';

test.each<[(text: string) => unknown, string, unknown]>([
  [parseIntEnv, '12px', 12],
  [parseIntEnv, '0x1A', 26],
  [parseFloatEnv, ' -1.5e2 m', -150],
  [(text) => parseFloatEnvIfExists(text, 3), 'none', 3],
  [parseBooleanEnv, 'true', true],
  [parseBooleanEnv, 'false', false],
  [parseDateISO, '2026-01-02T03:04:05Z', new Date('2026-01-02T03:04:05Z')],
  [parseStringfiedJsonEnv, '{"a":1}', { a: 1 }],
  [parseStringfiedJsonEnv, '{', undefined],
])('%p reads %p', (parse, text, value) => {
  expect(parse(text)).toEqual(value);
});

test.each<[(text: string) => unknown, string, string]>([
  [parseIntEnv, 'x1', 'Invalid int value received: x1'],
  [parseFloatEnv, '', 'Invalid float value received: '],
  [parseBooleanEnv, 'TRUE', 'Expected "true" or "false", got: "TRUE"'],
  [parseEnum({ A: 'a', B: 'b' }), 'c', 'Expected one of: "a", "b", got: "c"'],
  [parseDateISO, 'soon', 'Error during parsing a date value: soon'],
  [
    () => getEnvValue('NOT_SET', parseIntEnv),
    '',
    'Configuration error for "NOT_SET" environment variable. Details: Invalid int value received: ',
  ],
])('%p refuses %p', (parse, text, message) => {
  expect(() => parse(text)).toThrow(new Error(message));
});
