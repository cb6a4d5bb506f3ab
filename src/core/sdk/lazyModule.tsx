import { type ComponentType, useEffect, useState } from 'react';

/** Code behind an `import()`. A browser fetches it apart from the first script; a phone has it already. */
export interface LazyModule<Module> {
  /** Absent until it has loaded. */
  current?: Module;
  load: () => Promise<Module>;
}

export function lazyModule<Module>(importModule: () => Promise<Module>): LazyModule<Module> {
  const lazy: LazyModule<Module> = { load: async () => (lazy.current ??= await importModule()) };
  return lazy;
}

/** Gives the module once it is there. A failure to load goes to the error boundary, whose retry loads again. */
export function useLazyModule<Module>(lazy: LazyModule<Module>, isNeeded = true): Module | undefined {
  const [outcome, setOutcome] = useState<{ error?: unknown }>({});
  const module = lazy.current;

  useEffect(() => {
    if (!isNeeded || module) return;
    lazy.load().then(
      () => setOutcome({}),
      (error: unknown) => setOutcome({ error }),
    );
  }, [isNeeded, lazy, module]);

  if ('error' in outcome) throw outcome.error;
  return module;
}

/** Unlike React's `lazy` it does not suspend: a fallback stays for 300 ms, also where the code is there at once. */
export function lazyComponent<Module, Name extends keyof Module>(
  name: Name,
  importModule: () => Promise<Module>,
): Module[Name] extends ComponentType<infer Props> ? ComponentType<Props> : never;
export function lazyComponent(name: string, importModule: () => Promise<Record<string, ComponentType>>): ComponentType {
  const lazy = lazyModule(importModule);

  function Lazy(props: object) {
    const Component = useLazyModule(lazy)?.[name];
    return Component ? <Component {...props} /> : null;
  }
  Lazy.displayName = name;
  return Lazy;
}
