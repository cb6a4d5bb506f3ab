/*
 * Shows a search field, a link that opens the refine drawer, and a count of the rows shown out of
 * the total. The search text and the applied choices live in the `list` passed in, while this
 * component holds only whether the drawer is open. Typing and applying both go to that list, whose
 * next render brings back the narrowed data and a new count, announced politely to a screen
 * reader.
 */
import { useRef, useState } from 'react';
import { type HostInstance, View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { SearchInput, Text, useAccessibility } from '@ui';

import { useScopedClaimsContext } from '../../ClaimsContext';
import { RefineDrawer } from './RefineDrawer';
import type { RefinedList } from './useRefinedList';

interface RefineBarProps<T> {
  drawerTitle: string;
  list: RefinedList<T>;
  /**
   * An action whose tag is left out still works but isn't tracked.
   */
  tags: Partial<Record<'close' | 'open' | 'search', string>>;
  testIDs: Record<'filter' | 'search', string>;
}

/** The search field above a list, and the link to its refine drawer. */
export function RefineBar<T>({ drawerTitle, list, tags, testIDs }: RefineBarProps<T>) {
  const { content, getIconNode, metrics, styles } = useScopedClaimsContext('refineBar');
  const { setAccessibilityFocus } = useAccessibility();
  const [isOpen, setOpen] = useState(false);
  const linkRef = useRef<HostInstance>(null);

  function track(tag: string | undefined) {
    if (tag) metrics.trackAction(tag);
  }

  return (
    <View style={styles.searchContainer}>
      <SearchInput
        accessoryEnd={list.searchText ? getIconNode(Icon.CANCEL) : null}
        endLinkProps={{
          accessibilityLabel: content.filterAccessibilityLabel,
          accessibilityRole: 'button',
          icon: getIconNode(Icon.SORTING_OPTIONS),
          label: content.filterButton,
          onPress() {
            track(tags.open);
            setOpen(true);
          },
          ref: linkRef,
          small: true,
          testID: testIDs.filter,
        }}
        onAccessoryEndPress={() => list.setSearchText('')}
        onChangeText={(text) => {
          track(tags.search);
          list.setSearchText(text);
        }}
        placeholder={content.searchPlaceholder}
        testID={testIDs.search}
        value={list.searchText}
      />
      <Text aria-live="polite" bodySmall style={styles.count}>
        {formatLabel(content.showing, { shown: list.data.length, total: list.total })}
      </Text>
      <RefineDrawer
        defaults={list.defaults}
        onApply={(refinement) => {
          // The search text stays as it is, so the list and its count then reflect both the new
          // choices and the search.
          list.refineApplyCallback(refinement);
          setOpen(false);
        }}
        onRequestClose={() => {
          track(tags.close);
          // Takes a screen reader back to the link that opened the drawer, so that dismissing it
          // doesn't lose the user's place.
          setAccessibilityFocus(linkRef);
          setOpen(false);
        }}
        selected={list.selected}
        title={drawerTitle}
        visible={isOpen}
      />
    </View>
  );
}
