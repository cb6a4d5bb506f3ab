/*
 * Turns a multipart form into a typed object that holds parsed JSON and uploaded files. The guards
 * test the shape of a value, not its class, so any runtime's form or file objects can pass. The
 * schema factory checks the form, extracts both parts, then pipes them into the caller's schema
 * for the final check.
 */
import { z } from 'zod';

import { hasProp } from '../hasProp';

/** A file part of a form, whichever class the platform gives it. */
export interface FileLike {
  arrayBuffer: () => Promise<ArrayBuffer>;
  name: string;
  size: number;
  type: string;
}

interface FormDataLike {
  get: (name: string) => unknown;
  getAll: (name: string) => unknown[];
}

export const isFileLike = (value: unknown): value is FileLike =>
  hasProp(value, 'arrayBuffer') &&
  typeof value.arrayBuffer === 'function' &&
  hasProp(value, 'name') &&
  typeof value.name === 'string' &&
  hasProp(value, 'size') &&
  typeof value.size === 'number' &&
  hasProp(value, 'type') &&
  typeof value.type === 'string';

export const isFormDataLike = (value: unknown): value is FormDataLike =>
  hasProp(value, 'get') &&
  typeof value.get === 'function' &&
  hasProp(value, 'getAll') &&
  typeof value.getAll === 'function';

export const FileLikeSchema = z.custom<FileLike>(isFileLike, 'Input not FileLike');
export const FormDataLikeSchema = z.custom<FormDataLike>(isFormDataLike, 'Input not FormData');

/**
 * Returns undefined for an absent optional part and the parsed JSON otherwise. Its errors are
 * thrown, not recorded as Zod issues, so they pass through safeParse to the caller.
 */
function parseData(text: unknown, isOptional: boolean): unknown {
  if (!isOptional && (typeof text !== 'string' || text === '')) {
    throw new Error('data field is required and must be a JSON string');
  }
  if (typeof text !== 'string') return undefined;
  try {
    return JSON.parse(text);
  } catch (cause) {
    throw new Error('data field must be a valid JSON string', { cause });
  }
}

/** A form with one JSON part named "data" and any number of parts named "file". */
export function _createMultipartFileUploadSchema<T extends z.ZodType>(data: T) {
  // Trying undefined shows whether the caller's schema lets the data part be left out.
  const isOptional = data.safeParse(undefined).success;
  const file = z
    .array(FileLikeSchema.meta({ openapi: { type: 'string', format: 'binary' } }))
    .refine((files) => files.every(({ size }) => size > 0), 'All files must have a size greater than 0');
  // Entries that are not file-like, such as plain strings, are dropped before the size check. A
  // form without files gives an empty array, which passes.
  return FormDataLikeSchema.transform((form): unknown => ({
    data: parseData(form.get('data'), isOptional),
    file: form.getAll('file').filter(isFileLike),
  })).pipe(z.object({ data, file }));
}
