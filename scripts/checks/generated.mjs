// Generates code from the GraphQL documents anew, and fails when that changes a file.
import { execSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';

const generated = () =>
  Object.fromEntries(
    fs
      .readdirSync('src', { recursive: true })
      .filter((file) => file.endsWith('.generated.ts'))
      .map((file) => [file, fs.readFileSync(path.join('src', file), 'utf8')]),
  );

const before = generated();
execSync('npx graphql-codegen --config codegen.yml --errors-only', { stdio: 'inherit' });
const stale = Object.entries(generated()).filter(([file, text]) => before[file] !== text);
if (stale.length) {
  console.error(
    `Out of date, and written anew just now:\n${stale.map(([file]) => `  src/${file}`).join('\n')}`,
  );
  process.exit(1);
}
