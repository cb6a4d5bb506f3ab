import { useMemo } from 'react';

import { useWithNavigation } from '../navigation/useWithNavigation';
import { joinParts } from '../utils/lazyParts';

export interface Scopable {
  content: unknown;
  styles: unknown;
}

export type PartName<TContext extends Scopable> = (keyof TContext['content'] | keyof TContext['styles']) & string;

type Part<TRecord, TName> = TName extends keyof TRecord ? TRecord[TName] : undefined;

/** Builds a part's test ids, as a tag or a function: testId`ratingsCount` gives "providerCard.ratingsCount". */
export type TestId = (name: string | TemplateStringsArray, ...values: (string | number)[]) => string;

export type ScopedSDKContext<TContext extends Scopable, TName> = Omit<TContext, keyof Scopable> & {
  content: Part<TContext['content'], TName>;
  styles: Part<TContext['styles'], TName>;
  testId: TestId;
};

/** The context with the screen's `navigation`, and with `content` and `styles` narrowed to `part` if there is one. */
export function useScopedSDKContext<TContext extends Scopable>(context: TContext, part?: PartName<TContext>): object;
export function useScopedSDKContext(context: Record<keyof Scopable, Record<string, unknown>>, part?: string): object {
  const scoped = useMemo(() => {
    if (part === undefined) return context;
    const testId: TestId = (name, ...values) =>
      `${part}.${typeof name === 'string' ? name : String.raw(name, ...values)}`;
    return joinParts(context, { content: context.content[part], styles: context.styles[part], testId });
  }, [context, part]);
  return useWithNavigation(scoped);
}
