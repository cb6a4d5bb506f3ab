import { type ComponentRef, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import { useAlertContext } from '../page/AlertContext';

const MARGIN = 20;

/** Brings the alerts into view when one answers a press, since the button may be far below. */
export function useScrollToAlerts() {
  const { answerCount } = useAlertContext();
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const top = useRef(0);

  useEffect(() => {
    if (answerCount > 0 && top.current > 0)
      scrollRef.current?.scrollTo({ animated: true, y: Math.max(0, top.current - MARGIN) });
  }, [answerCount]);

  return {
    handleAlertRendererLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      top.current = nativeEvent.layout.y;
    },
    scrollRef,
  };
}
