// Every text that the source names by a whole key must stand in the string table.
import fs from 'node:fs';
import path from 'node:path';

const tables = 'src/translations/en';
const table = Object.fromEntries(
  fs
    .readdirSync(tables)
    .map((file) => [
      path.basename(file, '.json'),
      JSON.parse(fs.readFileSync(path.join(tables, file), 'utf8')),
    ]),
);

const find = (key) => {
  const [namespace, ...path] = key.split(/[:.]/);
  const last = path.pop();
  const group = path.reduce((found, name) => found?.[name], table[namespace]);
  return group?.[last] ?? group?.[`${last}_other`];
};

/** A group may be the start of keys that are put together, except where a text is asked for. */
const isMissing = (key, isLookUp) =>
  isLookUp ? typeof find(key) !== 'string' : key.split(':')[0] in table && find(key) === undefined;

const sources = fs
  .readdirSync('src', { recursive: true })
  // Some values of the API look like keys.
  .filter((file) => /\.tsx?$/.test(file) && !/\.(test|generated)\.tsx?$|^shared-common.enums/.test(file));

const missing = sources.flatMap((file) =>
  fs
    .readFileSync(path.join('src', file), 'utf8')
    .split('\n')
    .flatMap((line, index) =>
      [...line.matchAll(/(\bt\(|Notification\(|i18nKey=|=== )?(['"`])(\w+:\w[^'"`\s$]*)\2/g)]
        // A key that is compared comes from the server.
        .filter(([, lookUp, , key]) => lookUp !== '=== ' && isMissing(key, Boolean(lookUp)))
        .map(([, , , key]) => `src/${file}:${index + 1}  ${key}`),
    ),
);

for (const place of missing) console.error(`No text for ${place}`);
process.exit(missing.length ? 1 : 0);
