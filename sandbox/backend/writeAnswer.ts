import { remember } from '../state';
import { inOtherForms } from './forms';
import { learnShape, type Shape, withNulls } from './nulls';

/** How the back ends write their answers. They mean the same in each. */
export type Writing = 'forms' | 'nulls' | 'plain';

export const writing = remember((): { is: Writing } => ({ is: 'plain' }));

interface Origin {
  /** Of a GraphQL operation. */
  document?: string;
  operation: string;
  /** The fields in which a `null` would say something. */
  spared?: readonly string[];
}

export function writeAnswer(answer: unknown, { document, operation, spared = [] }: Origin): unknown {
  const plain: unknown = JSON.parse(JSON.stringify(answer));
  const shape: Shape = learnShape(plain, operation, document);
  if (writing().is === 'forms') return inOtherForms(plain);
  return writing().is === 'nulls' ? withNulls(plain, shape, spared) : plain;
}
