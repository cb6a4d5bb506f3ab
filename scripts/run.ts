import { spawn } from 'node:child_process';
import { once } from 'node:events';

/** Keeps Expo from going online, opening a browser or announcing itself on the network. */
export const QUIET_EXPO = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_UNSTABLE_BONJOUR: '0', BROWSER: 'none' };

interface RunOptions {
  env?: NodeJS.Dict<string>;
  /** Shows the output only if the command fails. */
  quiet?: boolean;
}

export async function run(command: string, args: string[], { env, quiet }: RunOptions = {}): Promise<string> {
  const child = spawn(command, args, { env: { ...process.env, ...env }, stdio: quiet ? 'pipe' : 'inherit' });
  let output = '';
  for (const stream of [child.stdout, child.stderr])
    stream?.on('data', (chunk: Buffer) => (output += chunk.toString()));
  const [code] = await once(child, 'close');
  if (code !== 0) throw new Error(`${output}\n\`${[command, ...args].join(' ')}\` failed.`);
  return output;
}

/** Runs a script's body, and ends with its message instead of a stack trace if it fails. */
export function main(body: () => Promise<unknown>): void {
  body().catch((error: unknown) => {
    console.error(error instanceof Error ? error.message : error);
    process.exit(1);
  });
}
