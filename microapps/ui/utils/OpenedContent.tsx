import { createContext, type ReactNode, type RefObject, use, useEffect, useState } from 'react';
import type { HostInstance } from 'react-native';

import { focusSoon } from '@platform/accessibility/focusSoon';

const FirstTextContext = createContext<(() => boolean) | undefined>(undefined);

interface OpenedContentProps {
  /** Or by a link, which leads elsewhere. */
  byPress: boolean;
  children: ReactNode;
}

/** What opens above its own button: a screen reader would go on below, and so is led to the first text. */
export function OpenedContent({ byPress, children }: OpenedContentProps) {
  const [isFirst] = useState(() => {
    let isTaken = !byPress;
    return () => !isTaken && (isTaken = true);
  });
  return <FirstTextContext value={isFirst}>{children}</FirstTextContext>;
}

export function useFirstTextFocus(element: RefObject<HostInstance | null>): void {
  const isFirst = use(FirstTextContext);
  useEffect(() => (isFirst?.() ? focusSoon(element) : undefined), [element, isFirst]);
}
