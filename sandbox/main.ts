import { parseArgs } from 'node:util';

import { startSandbox } from './server';

const { values } = parseArgs({ options: { port: { type: 'string', default: '0' }, app: { type: 'string' } } });

// Started by a test, it goes when the test's process does.
process.on('disconnect', () => process.exit());

void startSandbox(Number(values.port), values.app ? { directory: values.app } : undefined).then((origin) =>
  process.send ? process.send(origin) : console.log(`The sandbox is at ${origin}`),
);
