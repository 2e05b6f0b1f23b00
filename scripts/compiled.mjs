// Names the components and hooks that the React Compiler passes by without a word. Their functions are new at
// every drawing, so effects that depend on them run each time. "use no memo" marks those that are meant so.
import { execSync } from 'node:child_process';
import fs from 'node:fs';
import { transformSync } from '@babel/core';

const files = execSync('git ls-files --cached --others --exclude-standard "src/*.ts" "src/*.tsx"', {
  encoding: 'utf8',
})
  .split('\n')
  .filter((file) => file && fs.existsSync(file) && !/\.(test|generated)\./.test(file));

const refusals = files.flatMap((filename) => {
  const found = [];
  const logEvent = (_file, { kind, detail, fnLoc }) => {
    if (kind !== 'CompileError') return;
    found.push(`${filename}:${fnLoc?.start.line ?? 1}  ${detail?.reason ?? detail?.options?.reason ?? ''}`);
  };
  transformSync(fs.readFileSync(filename, 'utf8'), {
    filename,
    babelrc: false,
    configFile: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [['babel-plugin-react-compiler', { panicThreshold: 'none', logger: { logEvent } }]],
  });
  return found;
});

for (const refusal of refusals) console.log(refusal);
process.exit(refusals.length ? 1 : 0);
