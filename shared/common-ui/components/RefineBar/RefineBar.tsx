/*
 * Connects one refined list to its search field, result count, filter chips and drawer. It keeps
 * no search or filter state: the list object supplies the values and the handlers, and what is
 * added here is texts, analytics and the return of focus. Choices made in the drawer go to the
 * list's change handlers, while its buttons call `apply` and `reset`.
 */
import { useRef } from 'react';
import { StyleSheet, View, type HostInstance, type StyleProp, type ViewStyle } from 'react-native';

import type { RefinedList } from '@core/hooks';
import type { Theme } from '@core/host';
import { Icon } from '@core/models';
import { useUnknownSdkContext } from '@core/sdk';

import { useAccessibility } from '../../hooks/useAccessibility';
import { useThemeStyles } from '../../hooks/useThemeStyles';
import { useContent, type ContentOverrides } from '../../theming/ComponentsContext';
import { template } from '../../utils/template';
import { Drawer } from '../Drawer/Drawer';
import { Link } from '../Link/Link';
import { SearchInput } from '../SearchInput/SearchInput';
import { Row } from '../Stack/Stack';
import { Text } from '../Text/Text';
import { FilterChips } from './FilterChips';
import { SortFilter } from './SortFilter';

interface RefineBarProps<T> {
  content?: ContentOverrides<'refineBar'>;
  /** Leaves out the drawer's second button. */
  hideReset?: boolean;
  list: RefinedList<T>;
  /** Adds a search field. */
  searchPlaceholder?: string;
  style?: StyleProp<ViewStyle>;
  /** Analytics actions. */
  tags?: Partial<Record<'close' | 'open' | 'search', string>>;
  testIDs?: Partial<Record<'apply' | 'filter' | 'heading' | 'reset' | 'search', string>>;
  /** The drawer's. */
  title: string;
}

const refineBarStyles = ({ colorScheme }: Theme) => StyleSheet.create({ count: { color: colorScheme.darkGray } });

/** The controls of a list from `useRefinedList`: search, count, applied filters, and the drawer to choose them in. */
export function RefineBar<T>({
  content: contentOverrides,
  hideReset,
  list,
  searchPlaceholder,
  style,
  tags,
  testIDs,
  title,
}: RefineBarProps<T>) {
  const content = useContent('refineBar', contentOverrides);
  const styles = useThemeStyles(refineBarStyles);
  const { getIconNode, metrics } = useUnknownSdkContext();
  const { setAccessibilityFocus } = useAccessibility();
  const linkRef = useRef<HostInstance>(null);
  // What is left in `groups` is spread into `SortFilter`, so a field added to `list.drawer` ends
  // up there as a prop unless it is taken out here.
  const { apply, close, isOpen, onFilterChange, onSorterChange, open, reset, ...groups } = list.drawer;

  // Tags are optional, and without one nothing is tracked.
  function track(tag: string | undefined) {
    if (tag) metrics.trackAction(tag);
  }

  // One set of props for two places: the end of the search field when there is a search
  // placeholder, otherwise a link beside the count. Just one of the two is drawn at a time, so
  // `linkRef` can serve both.
  const filterLink = {
    accessibilityLabel: groups.sorterGroups.length > 0 ? content.filterAndSort : content.filter,
    accessibilityRole: 'button',
    icon: getIconNode(Icon.SORTING_OPTIONS),
    label: content.filter,
    onPress() {
      track(tags?.open);
      open();
    },
    ref: linkRef,
    testID: testIDs?.filter,
  } as const;

  // The apply button has to stay first, as `hideReset` keeps the first entry and drops the rest.
  const buttons = [
    { onPress: apply, testID: testIDs?.apply, title: content.apply },
    {
      accessibilityLabel: content.resetAccessibilityLabel || undefined,
      inverted: true,
      onPress: reset,
      testID: testIDs?.reset,
      title: content.reset,
    },
  ];

  return (
    <View style={style}>
      {searchPlaceholder ? (
        <SearchInput
          accessoryEnd={list.searchText ? getIconNode(Icon.CANCEL) : null}
          endLinkProps={{ ...filterLink, small: true }}
          onAccessoryEndPress={() => list.setSearchText('')}
          onChangeText={(text) => {
            // Runs on each change of the text and not once per finished search, so three typed
            // letters track three actions. The cancel icon sets the text directly and does not
            // pass through here.
            track(tags?.search);
            list.setSearchText(text);
          }}
          placeholder={searchPlaceholder}
          testID={testIDs?.search}
          value={list.searchText}
        />
      ) : null}
      <Row justify="space-between" wrap>
        <Text aria-live="polite" bodySmall style={styles.count}>
          {template(content.showing, { shown: list.items.length, total: list.total })}
        </Text>
        {!searchPlaceholder && <Link {...filterLink} />}
      </Row>
      <FilterChips chips={list.chips} onClearAllPress={list.clear} />
      <Drawer
        buttons={hideReset ? buttons.slice(0, 1) : buttons}
        onRequestClose={() => {
          track(tags?.close);
          // Sends the accessibility focus back to the control that opened the drawer, so that a
          // screen reader user goes on from there.
          setAccessibilityFocus(linkRef);
          close();
        }}
        title={title}
        visible={isOpen}
      >
        <SortFilter
          {...groups}
          doneText={content.selectDone}
          filterTitle={content.filterBy}
          headingTestID={testIDs?.heading}
          onFilterChange={(group, modifier) => {
            // An emptied select comes without a modifier, so there is no tag to track, yet the
            // change itself must still be passed on.
            track(modifier?.adobeTag);
            onFilterChange(group, modifier);
          }}
          onSorterChange={(group, modifier) => {
            track(modifier.adobeTag);
            onSorterChange(group, modifier);
          }}
          title={title}
        />
      </Drawer>
    </View>
  );
}
