/*
 * Lays out the filter form for claims: chips for type and status, dropdowns for member, provider,
 * network and order, and a date range by preset or by two pickers. The form keeps no state. Each
 * control reads its value from filterState and reports changes to a handler of the same hook,
 * whose result comes back with the next render. Reset goes to that hook as well, while applying is
 * left to the callback of the parent.
 */
import { DatePickerInput, Dropdown, Text } from '@microapps/ui';
import type { PlanNetwork } from '@models/lib/claims';
import type { Code } from '@models/lib/common';
import { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { getToday } from '../today';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { ActionButtons } from './ActionButtons';
import { ChipRow } from './ChipRow';
import { MOST_RECENT, PRESET_RANGES } from './filterState';
import type { ClaimsFilterHook } from './useClaimsFilter';
import { useFilterOptions } from './useFilterOptions';

/** What there is to choose from among the claims. */
export interface FilterChoices {
  availableClaimStatuses: readonly Code[];
  availableClaimTypes: readonly Code[];
  /**
   * With fewer than two members the dropdown is left out, since it could not narrow anything;
   * networks follow the same rule, while the provider dropdown is there in any case. A name serves
   * as both label and value, so a repeated name would give two items that cannot be told apart.
   */
  memberNames: readonly string[];
  planNetworks: readonly PlanNetwork[];
  serviceFrom: readonly string[];
}

interface ClaimsFilterProps extends FilterChoices {
  /**
   * Has to be the same hook instance that the parent reads when it applies the filters, as the
   * choices made here exist nowhere else.
   */
  filterHook: ClaimsFilterHook;
  onFiltersApply: () => void;
}

/** Narrows the list. Nothing changes there until the filters are applied. */
export function ClaimsFilter({ filterHook, onFiltersApply, ...choices }: ClaimsFilterProps) {
  const { analyticsId, content, styles, testId } = useClaimsMicroappContext('claimsFilter');
  const { getClaimStatusConfig, getClaimTypeConfig, getPlanNetworkConfig } = useFilterOptions();
  const { filterState } = filterHook;

  // A plain function and not a component. A component defined inside this one would have a new
  // type on each render, so React would mount its children again and the chip rows would lose
  // their scroll position.
  const section = (title: string, children: ReactNode) => (
    <View style={styles.section}>
      <Text heading={4} variant="titleSmall">
        {title}
      </Text>
      {children}
    </View>
  );
  // Builds the props that the member and provider dropdowns share, while value and onChange stay
  // with the caller because each has its own field. The item for all names comes first and has an
  // empty value, so choosing it sets the filter back to no name. Two names therefore give three
  // items.
  const dropdown = (props: { all: string; label: string; names: readonly string[]; id: string }) => ({
    items: [{ label: props.all, value: '' }, ...props.names.map((name) => ({ label: name, value: name }))],
    label: props.label,
    testID: testId`${props.id}`,
  });

  // Chosen networks are picked out of planNetworks, so they keep that order and type whatever the
  // order of the clicks: from A, B and C, choosing C and then A stores A, C. The 'custom' range is
  // listed only while it is in force, to give the dropdown a label for its current value. The
  // pickers limit each other: the start can be no later than the end, and the end lies between the
  // start and today. Each reports only its own side, cut to the start of the day so that no time
  // of day gets into the range.
  return (
    <View style={styles.container} testID={testId`container`}>
      {section(
        content.claimTypes,
        <ChipRow
          analyticsId={analyticsId}
          getConfig={getClaimTypeConfig}
          items={choices.availableClaimTypes}
          onItemToggle={filterHook.handleClaimTypeToggle}
          values={filterState.selectedClaimTypes}
        />,
      )}
      {section(
        content.claimStatuses,
        <ChipRow
          analyticsId={analyticsId}
          getConfig={getClaimStatusConfig}
          items={choices.availableClaimStatuses}
          onItemToggle={filterHook.handleStatusToggle}
          values={filterState.selectedStatuses}
        />,
      )}
      <View style={styles.dropdownRow}>
        {choices.memberNames.length > 1 && (
          <View style={styles.dropdown}>
            <Dropdown
              {...dropdown({
                all: content.allMembers,
                id: 'member',
                label: content.member,
                names: choices.memberNames,
              })}
              onChange={(name) => filterHook.setMember(String(name))}
              value={filterState.selectedMember}
            />
          </View>
        )}
        <View style={styles.dropdown}>
          <Dropdown
            {...dropdown({
              all: content.allProviders,
              id: 'provider',
              label: content.provider,
              names: choices.serviceFrom,
            })}
            onChange={(name) => filterHook.setProvider(String(name))}
            value={filterState.selectedProvider}
          />
        </View>
        {choices.planNetworks.length > 1 && (
          <View style={styles.dropdown}>
            <Dropdown
              items={choices.planNetworks.map((network) => ({
                label: getPlanNetworkConfig(network).text,
                value: network,
              }))}
              label={content.network}
              mode="multi"
              onChange={(chosen) =>
                filterHook.setPlanNetworks(choices.planNetworks.filter((network) => chosen.includes(network)))
              }
              placeholder={content.allNetworks}
              testID={testId`network`}
              value={filterState.planNetworks}
            />
          </View>
        )}
        <View style={styles.dropdown}>
          <Dropdown
            items={[
              { label: content.mostRecent, value: MOST_RECENT },
              { label: content.oldestFirst, value: 'oldest' },
            ]}
            label={content.sortBy}
            onChange={(order) => filterHook.setSortBy(String(order))}
            testID={testId`sort`}
            value={filterState.selectedSortBy}
          />
        </View>
      </View>
      <View style={styles.dropdownRow}>
        <View style={styles.dropdown}>
          <Dropdown
            items={[
              ...PRESET_RANGES.map((range) => ({ label: content.ranges[range], value: range })),
              ...(filterState.serviceDateRange === 'custom' ? [{ label: content.ranges.custom, value: 'custom' }] : []),
            ]}
            label={content.serviceDates}
            onChange={(chosen) => {
              // Looking the value up among the presets gives it their type without a cast. A value
              // that is no preset finds nothing and leaves the range as it is, so a range of the
              // member's own comes about through the date pickers and not here.
              const range = PRESET_RANGES.find((preset) => preset === chosen);
              if (range) filterHook.handleServiceDateRangeChange(range);
            }}
            testID={testId`range`}
            value={filterState.serviceDateRange}
          />
        </View>
        <View style={styles.dates}>
          <View style={styles.date}>
            <DatePickerInput
              mode="outlined"
              label={content.startDate}
              maxDate={filterState.endDate.toJSDate()}
              onChange={(date) => filterHook.handleDateChange({ startDate: DateTime.fromJSDate(date).startOf('day') })}
              testID={testId`start-date`}
              value={filterState.startDate.toJSDate()}
            />
          </View>
          <View style={styles.date}>
            <DatePickerInput
              mode="outlined"
              label={content.endDate}
              maxDate={getToday().toJSDate()}
              minDate={filterState.startDate.toJSDate()}
              onChange={(date) => filterHook.handleDateChange({ endDate: DateTime.fromJSDate(date).startOf('day') })}
              testID={testId`end-date`}
              value={filterState.endDate.toJSDate()}
            />
          </View>
        </View>
      </View>
      <ActionButtons onFiltersApply={onFiltersApply} onFiltersReset={filterHook.resetFilters} />
    </View>
  );
}
