import { connect } from 'node:net';

import type { ListenOnLoopback } from './types';

jest.mock('react-native-tcp-socket', () => ({ __esModule: true, default: jest.requireActual('node:net') }));

const { listenOnLoopback } = jest.requireActual<{ listenOnLoopback: ListenOnLoopback }>('./index');

/** Resolves once the connection has ended, however it ended. */
const visit = (port: number) =>
  new Promise<string>((resolve) => {
    const socket = connect(port, '127.0.0.1');
    socket.on('error', () => resolve('refused'));
    socket.on('close', () => resolve('closed'));
  });

test('the first client counts, whatever it sends, and ends the listening', async () => {
  const onClient = jest.fn();
  const { port } = await listenOnLoopback(onClient);
  expect(port).toBeGreaterThan(0);
  await Promise.all([visit(port), visit(port)]);
  expect(onClient).toHaveBeenCalledTimes(1);
  await expect(visit(port)).resolves.toBe('refused');
});

test('a listener that was given up hears nobody', async () => {
  const onClient = jest.fn();
  const listener = await listenOnLoopback(onClient);
  listener.close();
  listener.close();
  await expect(visit(listener.port)).resolves.toBe('refused');
  expect(onClient).not.toHaveBeenCalled();
});
