import { execSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { env } from '../steps.mjs';

/** Lines without their order, in which a kit puts the manifest's services anew. */
const linesOf = (file) => fs.readFileSync(file, 'utf8').split('\n').sort().join('\n');

const readProject = () =>
  new Map(
    fs
      .readdirSync('android', { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile() && !/(^|\/)(build|\.gradle|\.cxx)(\/|$)/.test(entry.parentPath))
      .map((entry) => path.join(entry.parentPath, entry.name))
      .map((file) => [file, linesOf(file)]),
  );

/** Files of the native project that aren't the same after another site's has been made in its place. */
export const findChangedByOtherSite = () => {
  const before = readProject();
  const otherSite = env.TARGET_DOMAIN === 'olvane' ? 'kestova' : 'olvane';
  for (const site of [otherSite, env.TARGET_DOMAIN ?? ''])
    execSync('npm run native', { env: { ...env, TARGET_DOMAIN: site }, stdio: 'pipe' });
  const after = readProject();
  return [...new Set([...before.keys(), ...after.keys()])].filter(
    (file) => before.get(file) !== after.get(file),
  );
};
