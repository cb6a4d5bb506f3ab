/*
 * Renders the filter panel of the EOB list in two settings: in a card beside the list, or as the
 * content of a window on a phone, where the list itself shows just a button. Both go through
 * Panel, which joins the groups and handlers of useEobFilterGroups with the dates, apply and reset
 * of the filters hook. The state lives in the filters object handed in, so both settings must be
 * given the same one to stay in step.
 */
import type { IdTag } from '@microapps/runtime';
import { CardComponent, IconButton, SortFilter } from '@microapps/ui';
import type { ClaimType } from '@models/lib/claims';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { buildDefaultEobFilters } from './filterEobs';
import { type EobChoice, useEobFilterGroups } from './useEobFilterGroups';
import type { EobFiltersHook } from './useEobFilters';

export interface EobFiltersProps {
  eobType: ClaimType;
  filters: EobFiltersHook;
  memberNames: readonly EobChoice[];
  serviceFrom: readonly EobChoice[];
}

interface PanelProps extends EobFiltersProps {
  analyticsId: IdTag;
  /**
   * Set by EobFiltersContent alone. The card beside the list leaves it out, so SortFilter's own
   * default holds there.
   */
  showActionButtons?: boolean;
  title: string;
  useDefaultSelection?: boolean;
}

function Panel({ showActionButtons, title, ...input }: PanelProps) {
  const { content } = useClaimsMicroappContext('eobFilters');
  // The rest of the props goes on whole, so useDefaultSelection reaches the groups without being
  // named here.
  const { filterGroups, handleFilterChange, handleSorterChange, sorterGroups } = useEobFilterGroups(input);
  const { filterState, onDateChange, onFiltersApply, resetFilters } = input.filters;
  // Worked out at each render and used just for the panel's default dates, 24 months back to
  // today. The dates now set come from filterState and may differ.
  const bounds = buildDefaultEobFilters();
  return (
    <SortFilter
      content={{
        applyButtonLabel: content.applyAllFilters,
        endDateLabel: content.endDate,
        filterTitle: title,
        resetButtonLabel: content.resetAllFilters,
        selectDate: content.selectDate,
        startDateLabel: content.startDate,
      }}
      datePickerData={{
        defaultEndDate: bounds.endDate.toJSDate(),
        defaultStartDate: bounds.startDate.toJSDate(),
        endDate: filterState.endDate.toJSDate(),
        startDate: filterState.startDate.toJSDate(),
      }}
      filterGroups={filterGroups}
      onDateChange={onDateChange}
      onFilterChange={handleFilterChange}
      onFiltersApply={onFiltersApply}
      onFiltersReset={resetFilters}
      onSorterChange={handleSorterChange}
      showActionButtons={showActionButtons}
      sorterGroups={sorterGroups}
    />
  );
}

/** The panel for the window that a phone opens, which has the buttons. */
export function EobFiltersContent(props: EobFiltersProps) {
  const { analyticsId, content, isMobile } = useClaimsMicroappContext('eobFiltersContent');
  return <Panel {...props} analyticsId={analyticsId} showActionButtons={!isMobile} title={content.filterBy} />;
}

/** The panel beside the list, or on a phone the button that opens it. */
export function EobFilters({ onFilterButtonPress, ...props }: EobFiltersProps & { onFilterButtonPress?: () => void }) {
  const { analyticsId, content, isMobile, styles, testId } = useClaimsMicroappContext('eobFilters');
  // The card shows the panel at all times, so onFilterButtonPress has no effect here. With
  // useDefaultSelection it marks the newest first as chosen until the member picks an order.
  if (!isMobile) {
    return (
      <CardComponent
        backgroundColor="Schemes/Surface Container"
        borderRadius="Corner/Small"
        padding="Spacings/2"
        style={styles.card}
      >
        <Panel {...props} analyticsId={analyticsId} title={content.title} useDefaultSelection />
      </CardComponent>
    );
  }
  // On a phone without a handler there is no window to open, so nothing is rendered.
  return onFilterButtonPress ? (
    <View style={styles.trigger}>
      <IconButton
        accessibilityLabel={content.filterOptionsButton}
        analytics={analyticsId`filter-button-click`}
        icon="filter-outline"
        onPress={onFilterButtonPress}
        selected
        size="md"
        testID={testId`filter-button`}
      />
    </View>
  ) : null;
}
