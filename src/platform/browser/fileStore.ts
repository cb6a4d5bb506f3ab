import { toPath } from '../files/paths';

// The browser's file system: written files live in memory, picked ones behind `blob:` and `data:` addresses.
export const storedFiles = new Map<string, Blob>();

export async function readFile(location: string): Promise<Blob> {
  const stored = storedFiles.get(toPath(location));
  if (stored) return stored;
  if (!/^(blob|data|https?):/.test(location)) throw new Error(`No such file: ${location}`);
  const response = await fetch(location);
  if (!response.ok) throw new Error(`Could not read the file (${response.status})`);
  return response.blob();
}
