import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { TolvaStateCode } from '@core/models';

const ROOT = path.join(__dirname, '..');
const FOLDERS = ['apps', 'engagement-sdk', 'sdks', 'src'];
/** Their own settings replace the sample domains in the last. */
const IGNORED = /\bmocks\b|\.test\.|\bplatform[\\/]settings\.ts$/;

const stateAgencies = Object.keys(TolvaStateCode)
  .filter((state) => state.length === 2)
  .map((state) => `medicaid.${state.toLowerCase()}.example`);

/** The sample domains by which the app's tables know the brands, the partners and the states' Medicaid agencies. */
export function findSamplePartners(): string[] {
  const files = FOLDERS.flatMap((folder) =>
    readdirSync(path.join(ROOT, folder), { recursive: true, encoding: 'utf8' }).map((name) => path.join(folder, name)),
  );
  const found = files
    .filter((file) => /\.tsx?$/.test(file) && !IGNORED.test(file))
    .flatMap((file) => readFileSync(path.join(ROOT, file), 'utf8').match(/[a-z\d-]+\.example\b/g) ?? []);
  return [...new Set([...found, ...stateAgencies])].sort();
}
