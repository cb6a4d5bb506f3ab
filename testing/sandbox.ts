import { fork } from 'node:child_process';
import path from 'node:path';

import type { Writing } from '@sandbox/backend/writeAnswer';
import type { Failure, Fault, SeenRequest, Strike } from '@sandbox/controls';
import type { SentMessage } from '@sandbox/features/auth/outbox';

export type Sandbox = Awaited<ReturnType<typeof launchSandbox>>;

const ROOT = path.join(__dirname, '..');

/** Starts a sandbox of its own on a free port, serving the web build in `appDirectory` if one is given. */
export async function launchSandbox(appDirectory?: string) {
  const child = fork(path.join(ROOT, 'sandbox/main.ts'), appDirectory ? ['--app', appDirectory] : [], {
    cwd: ROOT,
    execArgv: ['--import', 'tsx'],
    stdio: ['ignore', 'ignore', 'inherit', 'ipc'],
  });
  const url = await new Promise<string>((resolve, reject) => {
    child.once('message', resolve);
    child.once('exit', () => reject(new Error('The sandbox did not start.')));
  });

  async function post(control: string, body?: unknown): Promise<void> {
    const response = await fetch(`${url}/__sandbox/${control}`, { method: 'POST', body: JSON.stringify(body) });
    if (!response.ok) throw new Error(`The sandbox refused ${control}: ${await response.text()}`);
  }

  return {
    url,
    post,
    reset: () => post('reset'),
    fail: (fault: Fault) => post('faults', fault),
    /** Makes an operation answer 200 with this body. */
    answer: (operation: string, body: unknown) => post('faults', { kind: 'status', status: 200, operation, body }),
    /** Fails every operation but the spared ones the first time that it is asked for. Without a failure, stops that. */
    failEachOnce: (failure?: Failure, spared: string[] = []) => post('sweep', { failure, spared }),
    /** What `failEachOnce` has failed so far. */
    strikes: async (): Promise<Strike[]> => (await fetch(`${url}/__sandbox/strikes`)).json(),
    heal: () => post('heal'),
    /** Makes the back ends write the same answers otherwise, until the next reset. */
    writeAnswers: (as: Writing) => post('writing', as),
    /** Takes effect at the member's next login. */
    setFlags: (username: string, flags: Record<string, boolean>) => post(`flags/${username}`, flags),
    /** The requests so far, of one config key, GraphQL operation or path prefix if given. */
    requests: async (operation = ''): Promise<SeenRequest[]> =>
      (await fetch(`${url}/__sandbox/requests?operation=${encodeURIComponent(operation)}`)).json(),
    /** The texts, calls and e-mails so far, newest first. */
    outbox: async (): Promise<SentMessage[]> =>
      (await fetch(`${url}/web/codes`, { headers: { accept: 'application/json' } })).json(),
    stop: () => void child.kill(),
  };
}

/** One for the unit tests of a file, ready as soon as the first of them runs. */
export function sandboxForTests(): Sandbox {
  const sandbox = {} as Sandbox;
  let started: Sandbox | undefined;
  beforeAll(async () => {
    started = await launchSandbox();
    Object.assign(sandbox, started);
  });
  afterAll(() => started?.stop());
  return sandbox;
}
