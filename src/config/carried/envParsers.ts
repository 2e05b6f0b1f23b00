import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

const refuse = (message: string): never => {
  throw new Error(message);
};

const numberParser = (kind: string, read: (text: string) => number) => (text: string) => {
  const number = read(text);
  return Number.isNaN(number) ? refuse(`Invalid ${kind} value received: ${text}`) : number;
};

// biome-ignore lint/correctness/useParseIntRadix: "0x…" is read as hexadecimal.
export const parseIntEnv = numberParser('int', (text) => Number.parseInt(text));
export const parseFloatEnv = numberParser('float', Number.parseFloat);

export const parseFloatEnvIfExists = (text: string, fallback: number) => {
  const number = Number.parseFloat(text);
  return Number.isNaN(number) ? fallback : number;
};

export const parseBooleanEnv = (text: string) =>
  text === 'true' || (text !== 'false' && refuse(`Expected "true" or "false", got: "${text}"`));

export const parseEnum =
  <TValue extends string>(enumMap: Readonly<Record<string, TValue>>) =>
  (text: unknown): TValue => {
    const values = Object.values(enumMap);
    const names = values.map((value) => `"${value}"`).join(', ');
    return (
      values.find((value) => value === text) ??
      refuse(`Expected one of: ${names}, got: ${JSON.stringify(text)}`)
    );
  };

export const parseDateISO = (text: string) => {
  const date = parseISO(text);
  return isValid(date) ? date : refuse(`Error during parsing a date value: ${text}`);
};

/** Broken JSON gives nothing. */
export const parseStringfiedJsonEnv = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** Reads a variable of the process's environment, and names it where its value can't be read. */
export const getEnvValue = <TValue>(
  name: string,
  parse: (text: string) => TValue,
  defaultValue = '',
): TValue => {
  try {
    return parse(process.env[name] ?? defaultValue);
  } catch (error) {
    const details = error instanceof Error ? error.message : String(error);
    return refuse(`Configuration error for "${name}" environment variable. Details: ${details}`);
  }
};
