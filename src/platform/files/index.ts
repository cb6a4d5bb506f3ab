import { httpFetch } from '../http';
import { blobToBase64 } from './blobToBase64';
import { fileSystem } from './fileSystem';

export type * from './types';
export { blobToBase64 };

export const files = {
  ...fileSystem,
  /** Fetches an address into a file. Nothing is written unless the server answers with success. */
  async download(url: string, path: string, headers?: Record<string, string>): Promise<void> {
    const response = await httpFetch(url, { headers, timeoutMs: 120_000 });
    if (!response.ok) throw new Error(`The download answered ${response.status}`);
    await fileSystem.write(path, await blobToBase64(await response.blob()), 'base64');
  },
};
