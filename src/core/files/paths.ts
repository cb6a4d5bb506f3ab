import { safeFileName } from '../safety/fileName';

export function extensionOf(fileName: string): string {
  return /\.(\w+)$/.exec(fileName)?.[1]?.toLowerCase() ?? '';
}

/** Where a file lies whose name and extension came from outside. The name may carry the extension already. */
export function cleanPathData(name: string, extension: string, folder: string) {
  const safeName = safeFileName(name);
  const suffix = extension.replace(/\W/g, '').toLowerCase();
  const fileName = !suffix || extensionOf(safeName) === suffix ? safeName : `${safeName}.${suffix}`;
  return { extension: extensionOf(fileName), name: fileName, path: `${folder}/${fileName}` };
}
