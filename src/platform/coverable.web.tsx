import { useEffect, useLayoutEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';

import { accessibility } from './accessibility';
import type { CoverableProps } from './coverable';

// A browser would still let the keyboard reach what is only hidden from a screen reader.
const hidden: object = { visibility: 'hidden' };

/** What covered the content takes the focus with it. A phone finds the next place for it by itself. */
function useFocusBack(covered: boolean) {
  const content = useRef<HostInstance & HTMLElement>(null);
  const lastFocus = useRef<Element>(null);

  useLayoutEffect(() => {
    if (covered) lastFocus.current = document.activeElement;
  }, [covered]);
  useEffect(() => {
    if (!covered) return undefined;
    const view = content.current;
    const origin = lastFocus.current;
    return () => {
      if (document.activeElement !== document.body) return;
      // A field would take the focus as the wish to type.
      const canReturn = origin instanceof HTMLElement && view?.contains(origin) && !origin.matches('input, textarea');
      if (canReturn) origin.focus({ preventScroll: true });
      else accessibility.focus(view);
    };
  }, [covered]);

  return content;
}

export const Coverable = ({ children, covered, style }: CoverableProps) => (
  <View ref={useFocusBack(covered)} aria-hidden={covered} style={[style, covered && hidden]}>
    {children}
  </View>
);
