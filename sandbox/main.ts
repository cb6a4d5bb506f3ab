import { parseArgs } from 'node:util';

import { startSandbox } from './server';

const { values } = parseArgs({
  options: { app: { type: 'string' }, host: { type: 'string' }, port: { type: 'string', default: '0' } },
});

// Started by a test, it goes when the test's process does.
process.on('disconnect', () => process.exit());

const source = values.app ? { directory: values.app } : undefined;
void startSandbox(Number(values.port), source, values.host).then((origin) =>
  process.send ? process.send(origin) : console.log(`The sandbox is at ${origin}`),
);
