// Names the components and hooks that the React Compiler passes by without a word. Their functions are new at
// every drawing, so effects that depend on them run each time. "use no memo" marks those that are meant so.
import { execSync } from 'node:child_process';
import fs from 'node:fs';
import { template, transformSync } from '@babel/core';

const files = execSync('git ls-files --cached --others --exclude-standard "src/*.ts" "src/*.tsx"', {
  encoding: 'utf8',
})
  .split('\n')
  .filter((file) => file && fs.existsSync(file) && !/\.(test|generated)\./.test(file))
  .map((filename) => ({ filename, text: fs.readFileSync(filename, 'utf8') }));

/** The functions that read the clock, themselves or through one another. */
const findClockReaders = () => {
  const functions = files
    .flatMap(({ text }) => text.split(/^(?=(?:export )?(?:const|function) )/m))
    .map((body) => ({ body, name: /^(?:export )?(?:const|function) ([a-z]\w+)/.exec(body)?.[1] }))
    .filter(({ name }) => name && !/^use[A-Z]/.test(name));
  const readers = new Set([
    'isToday',
    'isYesterday',
    'isPast',
    'isFuture',
    'startOfToday',
    'formatDistanceToNow',
  ]);
  for (;;) {
    const call = new RegExp(`new Date\\(\\)|Date(?:Time)?\\.now|(?<![.\\w])(?:${[...readers].join('|')})\\(`);
    const more = functions.filter(({ body, name }) => !readers.has(name) && call.test(body));
    if (!more.length) return readers;
    for (const { name } of more) readers.add(name);
  }
};
const clockReaders = findClockReaders();

/** Read while drawing, the clock would stand still: `useNow` tells the time there. The compiler knows it by one name. */
const nameTheClock = () => {
  const now = template.expression('Date.now()');
  return {
    visitor: {
      Program: (program) =>
        program.traverse({
          NewExpression: (path) => {
            const { callee, arguments: given } = path.node;
            if (callee.name === 'Date' && !given.length) path.replaceWith(now());
          },
          CallExpression: (path) => {
            const { callee } = path.node;
            const isClock = callee.object?.name === 'DateTime' && /^now/.test(callee.property.name);
            if (isClock || clockReaders.has(callee.name)) path.replaceWith(now());
          },
        }),
    },
  };
};

const refusals = files.flatMap(({ filename, text }) => {
  const found = [];
  const logEvent = (_file, { kind, detail, fnLoc }) => {
    if (kind !== 'CompileError') return;
    found.push(`${filename}:${fnLoc?.start.line ?? 1}  ${detail?.reason ?? detail?.options?.reason ?? ''}`);
  };
  const compiler = {
    panicThreshold: 'none',
    environment: { validateNoImpureFunctionsInRender: true },
    logger: { logEvent },
  };
  transformSync(text, {
    filename,
    babelrc: false,
    configFile: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [nameTheClock, ['babel-plugin-react-compiler', compiler]],
  });
  return found;
});

for (const refusal of refusals) console.log(refusal);
process.exit(refusals.length ? 1 : 0);
