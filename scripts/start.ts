/*
 * Runs the app on this computer: a sandbox server at PORT, or 4100, and an Expo web bundler at a
 * free port that the sandbox is told of. The bundle is fetched once through the sandbox's address
 * before the demo members are printed. The bundler lives exactly as long as this process, since
 * the end of either ends the other.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer, type AddressInfo } from 'node:net';
import { setTimeout as delay } from 'node:timers/promises';

import { DEMO_PASSWORD, demoMembers } from '@sandbox/members';
import { startSandbox } from '@sandbox/server';

import { main, QUIET_EXPO } from './run';

const port = Number(process.env.PORT ?? 4100);

/**
 * Port 0 lets the system choose. The probe is closed before its port is returned, because the
 * bundler has to listen there itself.
 */
async function freePort(): Promise<number> {
  const server = createServer().listen(0, 'localhost');
  await once(server, 'listening');
  const address = server.address() as AddressInfo;
  await once(server.close(), 'close');
  return address.port;
}

function startBundler(bundlerPort: number): void {
  const bundler = spawn('expo', ['start', '--web', '--localhost', '--port', String(bundlerPort)], {
    // One bundle: the development server's lazy chunks ask for modules that have not arrived yet.
    env: { ...process.env, ...QUIET_EXPO, EXPO_NO_METRO_LAZY: '1', EXPO_PUBLIC_SANDBOX_URL: 'same-origin' },
    stdio: ['ignore', 'ignore', 'inherit'],
    // Expo gets a process group of its own, so that its workers can be ended with it.
    detached: true,
  });
  // A negative id signals the whole process group, which `detached` created. There is no pid if
  // the spawn failed.
  const stopBundler = () => bundler.pid && process.kill(-bundler.pid, 'SIGKILL');
  process.on('exit', stopBundler);
  bundler.on('exit', () => {
    // Without this, process.exit below would run stopBundler for a process that has already ended.
    process.off('exit', stopBundler);
    console.error('The bundler stopped.');
    process.exit(1);
  });
  // A signal's default action would skip the 'exit' handlers and leave the bundler running.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0));
}

/** Asks for the bundle once, so that the address works the moment it is printed. */
async function warmUp(origin: string): Promise<void> {
  // Until the page names a script there is nothing to warm, so it asks again every half second,
  // without a limit. Reading the whole body waits for the finished bundle.
  for (;;) {
    const index = await (await fetch(origin, { headers: { accept: 'text/html' } })).text();
    const script = /<script src="([^"]+)"/.exec(index)?.[1];
    if (script) {
      await (await fetch(new URL(script, origin))).arrayBuffer();
      return;
    }
    await delay(500);
  }
}

main(async () => {
  const devServerPort = await freePort();
  const origin = await startSandbox(port, { devServerPort }).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error;
    throw new Error(`Port ${port} is in use. Stop what is using it, or choose another: PORT=${port + 1} npm start`);
  });
  console.log('Bundling the app. The first time takes about a minute.');
  startBundler(devServerPort);
  await warmUp(origin);

  console.log(`\nTavrin Health is at ${origin}\n\nLog in and press a demo member (or type "${DEMO_PASSWORD}"):\n`);
  for (const { username, business, story } of demoMembers) {
    console.log(`  ${username.padEnd(16)} ${business.toLowerCase().padEnd(11)} ${story.en}`);
  }
  console.log(`\nSecurity codes and e-mails appear here and at ${origin}/web/codes`);
  console.log(`People who can register are listed at ${origin}/web/register`);
  console.log('\nCtrl-C stops everything.');
});
