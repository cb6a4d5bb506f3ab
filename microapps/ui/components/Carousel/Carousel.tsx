/*
 * Shows items as pages in a horizontal list that snaps to one page at a time, with an optional row
 * of dots below. The measured width of the container sets the page width, and the scroll offset
 * divided by that width gives the current page. That index colors the dots and decides when
 * `onItemShown` is called.
 */
import { type ReactNode, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { clamp } from '@core/utils';

import { Surface } from '../Surface/Surface';

interface CarouselProps<T> {
  data: readonly T[];
  /**
   * Used for the pages and again for the dots, so keys have to be unique within `data`.
   */
  keyExtractor: (item: T, index: number) => string;
  /** Called with each item that is leafed to. */
  onItemShown?: (item: T) => void;
  /**
   * `current` counts from 1: the second of five pages is passed as 2 and 5. Without this function
   * the row of dots isn't marked as accessible.
   */
  paginationAccessibilityLabel?: (current: number, total: number) => string;
  renderItem: (item: T, index: number) => ReactNode;
  showPagination?: boolean;
  /** Of the row of dots. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** How much of the window's height a page takes. */
  viewportHeightRatio?: number;
}

/** Pages side by side, with a dot for each. */
export function Carousel<T>({
  data,
  keyExtractor,
  onItemShown,
  paginationAccessibilityLabel,
  renderItem,
  showPagination = true,
  style,
  testID,
  viewportHeightRatio = 0.4,
}: CarouselProps<T>) {
  const viewport = useWindowDimensions();
  // 0 stands for not measured yet, and the window's width is used until the first layout. A later
  // layout of zero width is ignored, which keeps the last good measure.
  const [measuredWidth, setMeasuredWidth] = useState(0);
  // Starts on the first page without a call to `onItemShown`, which reports changes of page alone.
  const [current, setCurrent] = useState(0);
  // Must stay below the hooks: returning before them would change their number once `data` fills
  // or empties.
  if (data.length === 0) return null;

  const width = measuredWidth || viewport.width;
  // A window 800 high with the default ratio gives pages of 320.
  const height = Math.round(viewport.height * viewportHeightRatio);
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The page changes at the halfway point: with a width of 400, an offset of 190 rounds to page
    // 0 and 210 to page 1. Clamping covers a bounce past either end, where -250 would otherwise
    // round to -1.
    const index = clamp(Math.round(nativeEvent.contentOffset.x / width), 0, data.length - 1);
    const item = data[index];
    // Scroll events keep arriving during a swipe, so without the comparison one page would be
    // reported many times.
    if (index === current || item === undefined) return;
    setCurrent(index);
    onItemShown?.(item);
  };

  // Page width, item layout and snap interval all use the same `width`; if one differed, the list
  // would come to rest between pages.
  return (
    <View
      onLayout={({ nativeEvent }) => {
        if (nativeEvent.layout.width > 0) setMeasuredWidth(nativeEvent.layout.width);
      }}
      testID={testID}
    >
      <FlatList
        data={data}
        decelerationRate="fast"
        getItemLayout={(_items, index) => ({ index, length: width, offset: width * index })}
        horizontal
        keyExtractor={keyExtractor}
        onScroll={handleScroll}
        pagingEnabled
        renderItem={({ index, item }) => <View style={{ height, width }}>{renderItem(item, index)}</View>}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        snapToAlignment="start"
        snapToInterval={width}
        tabIndex={0}
      />
      {showPagination && (
        <View
          accessible={paginationAccessibilityLabel !== undefined}
          aria-label={paginationAccessibilityLabel?.(current + 1, data.length)}
          role="img"
          style={[styles.pagination, style]}
          testID={testID && `${testID}-pagination`}
        >
          {data.map((item, index) => (
            <Surface
              backgroundColor={index === current ? 'Schemes/Primary' : 'Schemes/Primary Container'}
              key={keyExtractor(item, index)}
              style={styles.dot}
              testID={testID && `${testID}-pagination-bubble-${index}`}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dot: { borderRadius: 5, height: 10, width: 10 },
  pagination: { flexDirection: 'row', gap: 8, justifyContent: 'center', paddingVertical: 12 },
});
