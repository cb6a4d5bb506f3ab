/*
 * Groups items by month and draws them as a sectioned list with a way back to the top. The items
 * pass through a memoized grouping into the sections, and the scroll position decides whether the
 * move-to-top indicator shows. The controls stand above the list or, at large text, inside its
 * header.
 */
import { type ReactElement, useMemo, useRef, useState } from 'react';
import { SectionList, View } from 'react-native';

import { KeyboardAwareScrollView } from '@platform/keyboard';
import { InlineAlert, ScrollToTopBase, SubsectionHeader, useHasLargeText } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { type GetDate, groupByMonthAndYear } from './groupByMonthAndYear';

/**
 * The indicator shows only beyond this offset: at 600 it is still hidden, at 601 it appears.
 */
const SCROLLED_OFFSET = 600;

interface MonthListProps<T> {
  /** Stays above the list. */
  controls: ReactElement;
  emptyText: string;
  footer?: ReactElement;
  /**
   * Should keep its identity between renders, because a new function makes the list group all its
   * items again.
   */
  getDate: GetDate<T>;
  /**
   * Two rows of a month may share a key, since the row's index is appended: 'a' in the first two
   * rows becomes 'a0' and 'a1'.
   */
  getKey: (item: T) => string;
  header?: ReactElement;
  items: T[];
  renderItem: (item: T) => ReactElement;
  /** The start of the test ids of the list, its month headers and its rows. */
  testID: string;
}

/** A list in sections by month, which draws only the rows near the screen. */
export function MonthList<T>({
  controls,
  emptyText,
  footer,
  getDate,
  getKey,
  header,
  items,
  renderItem,
  testID,
}: MonthListProps<T>) {
  const { content, styles } = useClaimsContext('monthList');
  // The order of `items` decides the order of the months, so sort before passing them in. Items
  // from May, April and May again give a May section of two, then an April section of one.
  const sections = useMemo(() => groupByMonthAndYear(items, getDate, content.locale), [content.locale, getDate, items]);
  const [isScrolled, setScrolled] = useState(false);
  const listRef = useRef<SectionList<T, { title: string }>>(null);
  // Offers the `scrollTo` that the scroll-to-top wrapper calls. The list is looked up at the time
  // of the call, so this object can be made before the list is mounted, and a call before then
  // does nothing.
  const scrollViewRef = useRef({
    scrollTo: (to: { animated: boolean; y: number }) => listRef.current?.getScrollResponder()?.scrollTo(to),
  });

  // At large text the controls would leave the list no room, so they scroll with it.
  const hasLargeText = useHasLargeText();

  return (
    <>
      {!hasLargeText && controls}
      <ScrollToTopBase scrollViewRef={scrollViewRef} showMoveToTopIndicator={isScrolled}>
        <SectionList<T, { title: string }>
          ref={listRef}
          alwaysBounceVertical={false}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          keyExtractor={(item, index) => getKey(item) + index}
          ListEmptyComponent={
            <InlineAlert styles={{ container: styles.inlineAlertContainer }}>{emptyText}</InlineAlert>
          }
          ListFooterComponent={footer}
          ListHeaderComponent={
            <>
              {hasLargeText && controls}
              {header}
            </>
          }
          onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > SCROLLED_OFFSET)}
          renderScrollComponent={(props) => <KeyboardAwareScrollView {...props} />}
          renderItem={({ index, item }) => <View testID={`${testID}.listItem.${index}`}>{renderItem(item)}</View>}
          renderSectionHeader={({ section: { title } }) => (
            <SubsectionHeader
              compact
              styles={styles.monthHeader}
              testID={`${testID}.header.month.${title}`}
              title={title}
            />
          )}
          sections={sections}
          stickySectionHeadersEnabled={false}
          testID={`${testID}.list`}
          windowSize={4}
        />
      </ScrollToTopBase>
    </>
  );
}
