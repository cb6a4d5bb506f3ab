import { type ComponentRef, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import { useAlertContext } from '../page/AlertContext';

const MARGIN = 20;

/** Brings the alerts into view whenever one is added, since the button that caused it may be far below. */
export function useScrollToAlerts() {
  const { alerts } = useAlertContext();
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const top = useRef(0);
  const lastCount = useRef<number>(undefined);

  useEffect(() => {
    const isAdded = lastCount.current !== undefined && alerts.size > lastCount.current;
    lastCount.current = alerts.size;
    if (isAdded && top.current > 0)
      scrollRef.current?.scrollTo({ animated: true, y: Math.max(0, top.current - MARGIN) });
  }, [alerts]);

  return {
    handleAlertRendererLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      top.current = nativeEvent.layout.y;
    },
    scrollRef,
  };
}
