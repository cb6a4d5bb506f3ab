/*
 * Searches the sources for the banned line. The one known path guards against a glob that matches
 * nothing.
 */
import { globSync, readFileSync } from 'node:fs';

test('no index uses `export *`, which evaluates every module behind it as soon as one name is read', () => {
  const files = globSync('{src,shared,sdks,engagement-sdk}/**/*.{ts,tsx}');
  expect(files).toContain('shared/common-ui/index.ts');
  expect(files.filter((file) => /^export \* from/m.test(readFileSync(file, 'utf8')))).toEqual([]);
});
