// Runs before anything is installed, so it is plain JavaScript for Node 20.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

/**
 * Lies inside node_modules, so deleting that folder also brings about a new installation.
 */
const STAMP = 'node_modules/.installed-lock';
const wanted = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');

if (!existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== wanted) {
  console.log('Installing dependencies. This takes about a minute, once.');
  const { status } = spawnSync('npm ci --include=dev --no-audit --no-fund --loglevel=error', {
    shell: true,
    stdio: 'inherit',
  });
  // The status is null if a signal ended npm, which counts as a failure. The stamp is then not
  // written, and the next run tries again.
  if (status !== 0) process.exit(status ?? 1);
  writeFileSync(STAMP, wanted);
}
