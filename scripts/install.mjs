import { spawnSync } from 'node:child_process';
import fs from 'node:fs';

const packagesIn = (file) => JSON.parse(fs.readFileSync(file, 'utf8')).packages;

/** Whether exactly the packages of the lock file are there; those for other systems may be missing. */
const isInstalled = () => {
  const record = 'node_modules/.package-lock.json';
  if (!fs.existsSync(record)) return false;
  const installed = packagesIn(record);
  const { '': _, ...wanted } = packagesIn('package-lock.json');
  return (
    Object.entries(wanted).every(
      ([place, { version, optional }]) =>
        installed[place]?.version === version || (optional && !installed[place]),
    ) && Object.keys(installed).every((place) => place in wanted)
  );
};

/** Installs the packages when they differ from the lock file. */
export const install = () => {
  if (isInstalled()) return;
  console.log('Installing the packages. The first time takes a minute or two.');
  // "ci" begins with an empty folder; after a pull only what changed is fetched.
  const command = fs.existsSync('node_modules') ? 'install' : 'ci';
  const { status } = spawnSync(`npm ${command} --no-audit --no-fund`, { shell: true, stdio: 'inherit' });
  if (status === 0) return;
  console.error('The packages could not be installed; npm says why above. Is the network reachable?');
  process.exit(1);
};
