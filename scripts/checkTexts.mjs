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

const hasText = (key) => {
  const [namespace, ...rest] = key.split(':');
  const names = rest.join('.').split('.');
  const last = names.pop();
  const group = names.reduce((found, name) => found?.[name], table[namespace]);
  return [last, `${last}_other`].some((name) => typeof group?.[name] === 'string');
};

// The marketplace's vocabulary also names texts of the web site, which no screen here reads.
const isVocabulary = (file) => file.startsWith(path.join('shared-common', 'enums'));

const sources = fs
  .readdirSync('src', { recursive: true })
  .filter((file) => !isVocabulary(file))
  .filter((file) => /\.tsx?$/.test(file) && !/\.(test|generated)\.tsx?$/.test(file));

const missing = sources.flatMap((file) =>
  fs
    .readFileSync(path.join('src', file), 'utf8')
    .split('\n')
    .flatMap((line, index) =>
      [...line.matchAll(/(['"`])(\w+):([\w][^'"`\s$]*)\1/g)]
        .map(([, , namespace, rest]) => `${namespace}:${rest}`)
        .filter(
          (key) =>
            (key.split(':')[0] in table || /\bt\($/.test(line.slice(0, line.indexOf(key) - 1))) &&
            !hasText(key),
        )
        .map((key) => `src/${file}:${index + 1}  ${key}`),
    ),
);

for (const place of missing) console.error(`No text for ${place}`);
process.exit(missing.length ? 1 : 0);
