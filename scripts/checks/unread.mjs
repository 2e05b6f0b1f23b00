// Exports that nothing but tests and carried code names: they read as if the app used them.
import fs from 'node:fs';

const isLive = (file) => /\.tsx?$/.test(file) && !/\.test\.|\/(carried|testing)\//.test(file);
const files = fs.readdirSync('src', { recursive: true }).map((file) => `src/${file}`);
const code = new Map(
  [...files.filter(isLive), 'index.ts', 'app.config.ts'].map((file) => [file, fs.readFileSync(file, 'utf8')]),
);

const declaration = /^export (?:async )?(?:const|let|function|class|enum|type|interface) (\w+)/gm;
const named = new Set(
  [...code.values()].flatMap((text) => text.replace(declaration, '').match(/\w+/g) ?? []),
);

let unread = 0;
for (const [file, text] of code) {
  if (file.includes('.generated.')) continue;
  for (const [, name] of text.matchAll(declaration)) {
    if (named.has(name)) continue;
    console.error(
      `${file}: nothing in the app reads \`${name}\`: remove it, or keep it in a folder called "carried".`,
    );
    unread++;
  }
}
process.exit(unread ? 1 : 0);
