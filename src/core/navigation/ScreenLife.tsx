import { createContext, type ReactNode, type RefObject, useEffect, useRef } from 'react';

/** Whether the member has left the screen around it for good. */
export const HasLeftContext = createContext<Readonly<RefObject<boolean>>>({ current: false });

export function ScreenLife({ children }: { children: ReactNode }) {
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => void (hasLeft.current = true);
  }, []);
  return <HasLeftContext value={hasLeft}>{children}</HasLeftContext>;
}
