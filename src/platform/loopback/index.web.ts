import type { ListenOnLoopback } from './types';

export type { LoopbackListener } from './types';

/** A page cannot listen. The sandbox's stand-in for the address posts to the channel of its port. */
export const listenOnLoopback: ListenOnLoopback = async (onClient) => {
  const port = 49_152 + Math.floor(Math.random() * 16_000);
  const channel = new BroadcastChannel(`loopback:${port}`);
  const close = () => channel.close();
  channel.onmessage = () => {
    close();
    onClient();
  };
  return { close, port };
};
