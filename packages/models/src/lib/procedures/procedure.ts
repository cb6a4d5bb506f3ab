import { z } from 'zod';

/** What a remote procedure takes and answers. Both sides check the answer, the back end also the input. */
export interface Procedure<
  K extends 'mutation' | 'query' = 'mutation' | 'query',
  I extends z.ZodType = z.ZodType,
  O extends z.ZodType = z.ZodType,
> {
  kind: K;
  input: I;
  output: O;
}

/** Procedures by their path, such as `claims.v1.detail`. */
export type ProcedureTable = Readonly<Record<string, Procedure>>;

export const query = <I extends z.ZodType, O extends z.ZodType>(input: I, output: O): Procedure<'query', I, O> => ({
  kind: 'query',
  input,
  output,
});

export const mutation = <I extends z.ZodType, O extends z.ZodType>(
  input: I,
  output: O,
): Procedure<'mutation', I, O> => ({ kind: 'mutation', input, output });

/** For an answer that nobody reads. Whatever it is, what has gone through must not look failed and be sent again. */
export const UnreadAnswerSchema = z.unknown();
