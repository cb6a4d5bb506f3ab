import { Fragment, type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { type HostInstance, useWindowDimensions, View } from 'react-native';

import { useOnPageScroll } from '../ScrollView/ScrollContext';
import { findGroupsNear } from './findGroupsNear';

/** Rows come and go in groups, of which each is measured as one. */
const GROUP = 5;
/** A shorter list is drawn whole, so that its rows keep their state. */
const WHOLE = 40;

interface LongListProps<T> {
  /** Between the rows. */
  gap?: number;
  items: readonly T[];
  keyOf?: (item: T, index: number) => string | undefined;
  renderItem: (item: T) => ReactNode;
}

/** Many rows inside the `ScrollView` of a page, where a `FlatList` would draw them all. Only those near the screen are drawn. */
export function LongList<T>({ gap = 0, items, keyOf, renderItem }: LongListProps<T>) {
  const { height: screen } = useWindowDimensions();
  const list = useRef<HostInstance>(null);
  const heights = useRef<number[]>([]);
  const [near, setNear] = useState({ above: 0, below: 0, first: 0, last: WHOLE / GROUP - 1 });
  const isWhole = items.length <= WHOLE;
  const count = Math.ceil(items.length / GROUP);

  const look = useCallback(
    () =>
      list.current?.measureInWindow((_left, top, _width, height) => {
        // Another screen or tab covers the list, which stays as it is for the way back.
        if (height === 0 || heights.current.length === 0) return;
        const found = findGroupsNear({ count, from: -top - screen, heights: heights.current, to: -top + 2 * screen });
        setNear((current) => (JSON.stringify(found) === JSON.stringify(current) ? current : found));
      }),
    [count, screen],
  );
  useOnPageScroll(look);
  useEffect(look, [look]);

  function renderGroup(index: number) {
    return (
      <View
        key={index}
        onLayout={({ nativeEvent: { layout } }) => {
          if (layout.height === 0 || layout.height === heights.current[index]) return;
          heights.current[index] = layout.height;
          look();
        }}
        // The room below belongs to the group, whose height then is all that it takes.
        style={{ paddingBottom: index < count - 1 ? gap : 0, rowGap: gap }}
      >
        {items.slice(index * GROUP, (index + 1) * GROUP).map((item, position) => (
          <Fragment key={keyOf?.(item, index * GROUP + position) || position}>{renderItem(item)}</Fragment>
        ))}
      </View>
    );
  }

  const groups = Array.from({ length: count }, (_unused, index) => index);
  return (
    <View ref={list}>
      {!isWhole && <View style={{ height: near.above }} />}
      {groups.filter((index) => isWhole || (index >= near.first && index <= near.last)).map(renderGroup)}
      {!isWhole && <View style={{ height: near.below }} />}
    </View>
  );
}
