// Files that only case tells apart are one file on most Macs and Windows machines: an import finds the wrong one.
import fs from 'node:fs';
import path from 'node:path';

const files = ['src', 'local-services', 'journeys', 'scripts'].flatMap((folder) =>
  fs.readdirSync(folder, { recursive: true }).map((file) => path.join(folder, file)),
);
/** As an import names it. */
const nameOf = (file) => file.replace(/(\.(web|ios|android|native))?\.([cm]?[jt]sx?|json)$/, '');

const names = new Map();
let twins = 0;
for (const name of new Set(files.map(nameOf))) {
  const other = names.get(name.toLowerCase());
  names.set(name.toLowerCase(), name);
  if (!other) continue;
  console.error(`Only case tells apart ${other} and ${name}`);
  twins++;
}
process.exit(twins ? 1 : 0);
