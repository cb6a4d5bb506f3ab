import { createContext, use } from 'react';

/** A context and its reader, which throws where no provider lies above. */
export function createRequiredContext<T extends object>(name: string) {
  const Context = createContext<T | undefined>(undefined);
  Context.displayName = name;

  function useValue(): T {
    const value = use(Context);
    if (!value) throw new Error(`${name} has no provider here`);
    return value;
  }
  return [Context, useValue] as const;
}
