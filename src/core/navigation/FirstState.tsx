import { createContext, type ReactNode, use, useLayoutEffect, useReducer } from 'react';

const IsAnnouncedContext = createContext(false);

/**
 * Stands around a new stack, which announces its first state after its screens' effects, and would undo what these
 * change in it. So its screens wait for that, and the stack itself is drawn only once.
 */
export function FirstState({ children }: { children: ReactNode }) {
  const [isAnnounced, announce] = useReducer(() => true, false);
  useLayoutEffect(announce, [announce]);
  return <IsAnnouncedContext value={isAnnounced}>{children}</IsAnnouncedContext>;
}

/** Stands around a screen of the stack. */
export function AfterFirstState({ children }: { children: ReactNode }) {
  return use(IsAnnouncedContext) && children;
}
