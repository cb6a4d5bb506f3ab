import { type ComponentRef, useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { accessibility } from '@platform/accessibility';

import { reportTurn } from './useAfterWheels';

// Browsers report neither the end of a scroll nor snap to intervals, so a pause counts as the end everywhere.
const SETTLE_DELAY = 150;

interface WheelOptions {
  /** Told the row under the band; answers whether that row may be chosen. */
  choose: (index: number) => boolean;
  rowHeight: number;
  selectedIndex: number;
}

/** Keeps the chosen row under the band, and chooses the row that a turn of the wheel ends on. */
export function useWheel({ choose, rowHeight, selectedIndex }: WheelOptions) {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const turn = useRef<{ dragging: boolean; offset: number; timer?: ReturnType<typeof setTimeout> }>({
    dragging: false,
    offset: 0,
  });
  const scrollToRow = (index: number, animated: boolean) => ref.current?.scrollTo({ animated, y: index * rowHeight });

  useEffect(() => {
    const current = turn.current;
    ref.current?.scrollTo({ animated: false, y: selectedIndex * rowHeight });
    return () => {
      clearTimeout(current.timer);
      reportTurn(current, false);
    };
  }, [rowHeight, selectedIndex]);

  const settle = () => {
    const index = Math.round(turn.current.offset / rowHeight);
    scrollToRow(index === selectedIndex || choose(index) ? index : selectedIndex, true);
  };

  const settleSoon = () => {
    clearTimeout(turn.current.timer);
    turn.current.timer = setTimeout(async () => {
      // A screen reader scrolls the wheel as it reads; its user chooses a row by pressing it.
      if (!(await accessibility.isScreenReaderEnabled()) && !turn.current.dragging) settle();
      reportTurn(turn.current, false);
    }, SETTLE_DELAY);
  };

  return {
    onContentSizeChange: () => scrollToRow(selectedIndex, false),
    /** A press overrules a turn that has not settled yet, also on the row that is chosen already. */
    onRowPress: (index: number) => {
      if (!choose(index)) return;
      turn.current.offset = index * rowHeight;
      scrollToRow(index, false);
    },
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      turn.current.offset = event.nativeEvent.contentOffset.y;
      // A pressed row scrolls too, but is chosen already.
      if (Math.round(turn.current.offset / rowHeight) !== selectedIndex) reportTurn(turn.current, true);
      settleSoon();
    },
    onScrollBeginDrag: () => {
      turn.current.dragging = true;
    },
    onScrollEndDrag: () => {
      turn.current.dragging = false;
      settleSoon();
    },
    ref,
  };
}
