/*
 * Finds the canned answer for a call by its path, as a fixed value or a function of the input, and
 * throws where there is none, save for two kinds of path that get an empty object.
 */
import type { Procedure, ProcedureTable } from '@models/lib/procedures';
import type { z } from 'zod';

/**
 * An answer has the input type of its output schema, since the client still parses it.
 */
type MockOf<P> =
  P extends Procedure<infer _K, infer I, infer O> ? z.input<O> | ((input: z.output<I>) => z.input<O>) : never;

/** Canned answers for the developers' mock mode, in which nothing is sent. */
export type ProcedureMocks<T extends ProcedureTable = ProcedureTable> = { [Path in keyof T]?: MockOf<T[Path]> };

export function getMockAnswer(mocks: ProcedureMocks, path: string, input: unknown): unknown {
  const mock: unknown = mocks[path];
  if (typeof mock === 'function') return mock(input);
  if (mock !== undefined) return mock;
  if (path === 'utility.v1.log') return {};
  if (path.endsWith('.microappConfiguration')) return {};
  throw new Error(`No mock answer for ${path}`);
}
