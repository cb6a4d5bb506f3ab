import { createContext, type ReactNode, use, useCallback, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHasLargeText } from '../../hooks/useHasLargeText';
import { spacing } from '../../theming/metrics';

interface OfferedFooter {
  footer: ReactNode;
  /** Gives what hands it back. */
  take: () => () => void;
}

export const OfferedFooterContext = createContext<OfferedFooter | undefined>(undefined);

/**
 * A window's buttons stay at its foot. At large text they and the keyboard would leave a field no room, so whatever scrolls
 * in the window takes them in.
 */
export function useFixedFooter(footer: ReactNode) {
  const [takers, setTakers] = useState(0);
  const take = useCallback(() => {
    setTakers((count) => count + 1);
    return () => setTakers((count) => count - 1);
  }, []);
  const hasLargeText = useHasLargeText();
  const offer = hasLargeText && footer ? { footer: <View style={layout.footer}>{footer}</View>, take } : undefined;
  return { fixedFooter: offer && takers > 0 ? null : footer, offer };
}

/** What a scroll view has to draw below its content. */
export function useOfferedFooter(): ReactNode {
  const { footer, take } = use(OfferedFooterContext) ?? {};
  useLayoutEffect(() => take?.(), [take]);
  return footer;
}

const layout = StyleSheet.create({ footer: { marginTop: spacing.u20 } });
