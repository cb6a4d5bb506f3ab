import TcpSocket from 'react-native-tcp-socket';

import type { ListenOnLoopback } from './types';

export type { LoopbackListener } from './types';

export const listenOnLoopback: ListenOnLoopback = (onClient) =>
  new Promise((resolve, reject) => {
    let isOpen = true;
    const close = () => {
      if (isOpen) server.close();
      isOpen = false;
    };
    const server = TcpSocket.createServer((socket) => {
      // Without a listener an error of the socket would be thrown.
      socket.on('error', () => undefined);
      socket.destroy();
      if (!isOpen) return;
      close();
      onClient();
    });
    server.on('error', reject);
    server.listen({ host: '127.0.0.1', port: 0, reuseAddress: true }, () => {
      const address = server.address();
      const port = address && typeof address === 'object' && 'port' in address ? Number(address.port) : 0;
      resolve({ close, port });
    });
  });
