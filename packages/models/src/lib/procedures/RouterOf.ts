/*
 * Turns a flat table of procedures with dotted names into the nested tRPC router type that a
 * client is typed with. It consists of types alone and leaves nothing at run time.
 */
import type { TRPCBuiltRouter, TRPCDefaultErrorShape, TRPCMutationProcedure, TRPCQueryProcedure } from '@trpc/server';
import type { z } from 'zod';

import type { Procedure, ProcedureTable } from './procedure';

interface Definition<I extends z.ZodType, O extends z.ZodType> {
  meta: object;
  /**
   * The form before parsing, so a caller may leave out fields that have a default.
   */
  input: z.input<I>;
  output: z.output<O>;
  errorShape: TRPCDefaultErrorShape;
}

type Built<P> =
  P extends Procedure<infer K, infer I, infer O>
    ? K extends 'query'
      ? TRPCQueryProcedure<Definition<I, O>>
      : TRPCMutationProcedure<Definition<I, O>>
    : never;

/**
 * Splits each path at its first dot and recurses: 'claims.v1.detail' passes through claims and v1
 * until the collected name is a key of the table. No key may be the beginning of another, such as
 * 'a.b' beside 'a.b.c', since the shorter one ends the descent.
 */
type Tree<T extends ProcedureTable, Paths extends string, At extends string = ''> = {
  [Head in Paths extends `${infer First}.${string}` ? First : Paths]: `${At}${Head}` extends keyof T
    ? Built<T[`${At}${Head}`]>
    : Tree<T, Paths extends `${Head}.${infer Rest}` ? Rest : never, `${At}${Head}.`>;
};

interface Root {
  ctx: object;
  meta: object;
  errorShape: TRPCDefaultErrorShape;
  transformer: false;
}

/** The router that serves a table, for typing its client. */
export type RouterOf<T extends ProcedureTable> = TRPCBuiltRouter<Root, Tree<T, keyof T & string>>;
