import { readdir, readFile } from 'node:fs/promises';
import path from 'node:path';

import { DEMO_PASSWORD, demoMembers } from '@sandbox/members';

const DEVELOPMENT_ONLY = [
  /^\/(sandbox|testing|e2e|bench)\//,
  /\/mocks(\/|\.ts$)/,
  /^\/src\/app\/transport\/mockTable\.ts$/,
  /^\/sdks\/debug\//,
  /^\/engagement-sdk\/demo\//,
  /^\/src\/app\/features\/debug\/(?!debugScreens\.release)/,
];

// Shows that the source map still names files in the way that the patterns above expect.
const LANDMARK = '/src/app/transport/mockTable.release.ts';

/** Every address of our own follows a setting, so none is left below the domains of the sandbox. */
const SAMPLE_DOMAINS = ['tavrin.example', 'tolva.example'];

const DEMO_TEXTS = [DEMO_PASSWORD, ...demoMembers.flatMap(({ hcid, username }) => [hcid, username])];

async function findIntruders(folder: string): Promise<string[]> {
  const bundle = (await readdir(folder)).find((name) => name.endsWith('.hbc'));
  if (!bundle) throw new Error(`There is no bytecode in ${folder}.`);
  const bytecode = await readFile(path.join(folder, bundle));
  const { sources }: { sources: string[] } = JSON.parse(await readFile(path.join(folder, `${bundle}.map`), 'utf8'));
  if (!sources.includes(LANDMARK)) throw new Error(`The bundle in ${folder} lacks ${LANDMARK}.`);

  const ownFiles = sources.filter((source) => !source.includes('/node_modules/'));
  return [
    ...ownFiles.filter((file) => DEVELOPMENT_ONLY.some((pattern) => pattern.test(file))),
    ...[...DEMO_TEXTS, ...SAMPLE_DOMAINS].filter((text) => bytecode.includes(text)),
  ];
}

/** Fails if a bundle, exported with its source map, holds the sandbox, mocks, the debug menu, a demo account or a sample host of ours. */
export async function checkReleaseBundles(directory: string, platforms: string[]): Promise<void> {
  for (const platform of platforms) {
    const intruders = await findIntruders(path.join(directory, '_expo/static/js', platform));
    if (intruders.length > 0) throw new Error(`The ${platform} release bundle holds:\n${intruders.join('\n')}`);
  }
}
