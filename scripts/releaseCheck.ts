import { readFile, rm } from 'node:fs/promises';
import path from 'node:path';

import { DEMO_PASSWORD, demoMembers } from '@sandbox/members';

import { phoneBundle, PHONES, SANDBOX_CODES } from './build';
import { run } from './run';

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

const HERMES = `node_modules/hermes-compiler/hermesc/${{ darwin: 'osx', win32: 'win64' }[process.platform as string] ?? 'linux64'}-bin/hermesc`;

interface SourceMap {
  /** One for each module. */
  sections: { map: { sources: string[] } }[];
}

async function findIntruders(bundle: string): Promise<string[]> {
  const { sections }: SourceMap = JSON.parse(await readFile(`${bundle}.map`, 'utf8'));
  const sources = sections.flatMap(({ map }) => map.sources);
  if (!sources.includes(LANDMARK)) throw new Error(`${bundle} lacks ${LANDMARK}.`);

  const script = (await readFile(bundle, 'utf8')).replaceAll(SANDBOX_CODES, '');
  const ownFiles = sources.filter((source) => !source.includes('/node_modules/'));
  return [
    ...ownFiles.filter((file) => DEVELOPMENT_ONLY.some((pattern) => pattern.test(file))),
    ...[...DEMO_TEXTS, ...SAMPLE_DOMAINS].filter((text) => script.includes(text)),
  ];
}

/** The phone's engine refuses some syntax that Node knows. */
async function compile(bundle: string): Promise<void> {
  const bytecode = path.join(path.dirname(bundle), 'compiled.hbc');
  await run(HERMES, ['-O0', '-emit-binary', '-out', bytecode, bundle], { quiet: true });
  await rm(bytecode);
}

/** Fails if the phones' bundles don't compile, or hold the sandbox, mocks, the debug menu, a demo account or a sample host. */
export async function checkReleaseBundles(): Promise<void> {
  for (const system of PHONES) {
    const bundle = phoneBundle(system);
    const [intruders] = await Promise.all([findIntruders(bundle), compile(bundle)]);
    if (intruders.length > 0) throw new Error(`The ${system} release bundle holds:\n${intruders.join('\n')}`);
  }
}
