import { fork } from 'node:child_process';
import path from 'node:path';

import { readNativeProjects } from '@testing/nativeProjects';

import { phoneBundle } from '../../scripts/build';
import type { Phone, PhoneSetup } from './Phone';
import type { OperatingSystem } from './system';

type Command =
  | 'answer'
  | 'arrive'
  | 'fill'
  | 'goBack'
  | 'logIn'
  | 'measureStart'
  | 'open'
  | 'press'
  | 'pressAll'
  | 'start'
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

let namedInProjects: Promise<Record<OperatingSystem, string[]>> | undefined;

async function readNames() {
  const { infoPlist, permissions } = await readNativeProjects();
  return { android: permissions, ios: Object.keys(infoPlist) };
}

/** Starts the app's own bundle in a process of its own. */
export async function launchBundle(
  os: OperatingSystem,
  sandboxUrl: string,
  { bundle = phoneBundle(os), nodeFlags = [] }: { bundle?: string; nodeFlags?: string[] } = {},
) {
  const { [os]: named } = await (namedInProjects ??= readNames());
  const setup: PhoneSetup = { bundle, named, os, sandboxUrl };
  const child = fork(path.join(__dirname, 'main.ts'), [JSON.stringify(setup)], {
    execArgv: [...nodeFlags, '--import', 'tsx'],
    // Lets a regular expression through.
    serialization: 'advanced',
  });
  const waiting = new Map<number, (answer: Answer) => void>();
  const answerOf = (id: number) => new Promise<Answer>((resolve) => waiting.set(id, resolve));
  child.on('message', (answer: Answer) => waiting.get(answer.id)?.(answer));
  child.on('exit', () => {
    for (const [id, settle] of waiting) settle({ error: 'The phone has stopped.', id });
  });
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
    get: (_, name) => (name === 'then' ? undefined : (...args: unknown[]) => call(name as Command, args)),
  });
  return { phone, stop: () => void child.kill() };
}
