/*
 * Starts a child process that runs main.ts, and gives back a proxy whose methods are carried out
 * there. A call is sent with a fresh id, and the answer with the same id settles it. The native
 * projects decide part of the setup: the names declared for permissions and whether an old launch
 * link is still seen.
 */
import { fork } from 'node:child_process';
import path from 'node:path';

import { readNativeProjects } from '@testing/nativeProjects';

import { phoneBundle } from '../../scripts/build';
import type { Phone, PhoneSetup } from './Phone';
import type { Device, OperatingSystem } from './system';

type Command =
  | 'answer'
  | 'arrive'
  | 'enlargeText'
  | 'fill'
  | 'goBack'
  | 'logIn'
  | 'measureStart'
  | 'open'
  | 'press'
  | 'pressAll'
  | 'start'
  | 'systemScreens'
  | 'takeFindings'
  | 'texts';

export interface Call {
  args: unknown[];
  id: number;
  method: Command;
}

export interface Answer {
  error?: string;
  id: number;
  result?: unknown;
}

export type RemotePhone = {
  [Name in Command]: (...args: Parameters<Phone[Name]>) => Promise<Awaited<ReturnType<Phone[Name]>>>;
};

export interface LaunchOptions extends Partial<Pick<Device, 'androidVersion' | 'photo'>> {
  bundle?: string;
  nodeFlags?: string[];
  /** Android had opened the app by this link, and has ended it since. */
  oldLaunchUrl?: string;
}

/**
 * Holds the promise, not its result, so launches that overlap share one reading of the projects.
 */
let projects: ReturnType<typeof readNativeProjects> | undefined;

/** Starts the app's own bundle in a process of its own. */
export async function launchBundle(
  os: OperatingSystem,
  sandboxUrl: string,
  { androidVersion = 35, bundle = phoneBundle(os), nodeFlags = [], oldLaunchUrl, photo }: LaunchOptions = {},
) {
  const { borneChanges, infoPlist, mainActivity, permissions } = await (projects ??= readNativeProjects());
  // When the main activity contains this check, the old link is withheld and `launchUrl` becomes
  // null.
  const isForgotten = mainActivity.includes('savedInstanceState != null');
  const setup: PhoneSetup = {
    bundle,
    device: { androidVersion, borneChanges, launchUrl: (!isForgotten && oldLaunchUrl) || null, photo },
    named: os === 'ios' ? Object.keys(infoPlist) : permissions,
    os,
    sandboxUrl,
  };
  // The setup travels as JSON in the first argument, which main.ts parses.
  const child = fork(path.join(__dirname, 'main.ts'), [JSON.stringify(setup)], {
    execArgv: [...nodeFlags, '--import', 'tsx'],
    // Lets a regular expression through.
    serialization: 'advanced',
  });
  const waiting = new Map<number, (answer: Answer) => void>();
  const answerOf = (id: number) => new Promise<Answer>((resolve) => waiting.set(id, resolve));
  child.on('message', (answer: Answer) => waiting.get(answer.id)?.(answer));
  // Without this, calls still open when the process ends would wait forever.
  child.on('exit', () => {
    for (const [id, settle] of waiting) settle({ error: 'The phone has stopped.', id });
  });
  // Id 0 is the message main.ts sends once its phone is built and its handlers are set. Calls
  // count from 1, so they never collide with it.
  await answerOf(0);

  let lastId = 0;
  async function call(method: Command, args: unknown[]): Promise<unknown> {
    const id = ++lastId;
    const answer = answerOf(id);
    child.send({ args, id, method } satisfies Call);
    const { error, result } = await answer;
    if (error) throw new Error(error);
    return result;
  }

  const phone = new Proxy({} as RemotePhone, {
    // Promises look for `then` on what they resolve to. A function here would make awaiting the
    // proxy count as a command.
    get: (_, name) => (name === 'then' ? undefined : (...args: unknown[]) => call(name as Command, args)),
  });
  return { phone, stop: () => void child.kill() };
}
