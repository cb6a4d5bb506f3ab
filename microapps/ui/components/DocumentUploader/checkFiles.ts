import type { UploadedFile } from './types';

export type FileValidationError = 'fileTooLarge' | 'invalidFileType' | 'totalSizeExceeded';

interface FileLimits {
  allowedTypes?: readonly string[];
  maxFileSizeBytes?: number;
}

/** "image/*" allows every image. */
const isAllowed = (type: string, allowed: readonly string[]) =>
  allowed.some((entry) => entry === type || (entry.endsWith('/*') && type.startsWith(entry.slice(0, -1))));

export const sumOfSizes = (files: readonly UploadedFile[]) => files.reduce((total, { size }) => total + size, 0);

/** Adds the picked files that can be taken, and says why the first of the others can't. */
export function addFiles(
  files: readonly UploadedFile[],
  picked: readonly UploadedFile[],
  { allowedTypes, maxFileSizeBytes = Infinity }: FileLimits,
): { error?: FileValidationError; files: UploadedFile[] } {
  const taken = [...files];
  let error: FileValidationError | undefined;
  for (const file of picked) {
    let problem: FileValidationError | undefined;
    if (allowedTypes && !isAllowed(file.type, allowedTypes)) problem = 'invalidFileType';
    else if (file.size > maxFileSizeBytes) problem = 'fileTooLarge';
    else if (sumOfSizes(taken) + file.size > maxFileSizeBytes) problem = 'totalSizeExceeded';
    if (problem) error ??= problem;
    else taken.push(file);
  }
  return { error, files: taken };
}
