/*
 * Gives the filter screen its handlers, each of which writes a changed choice to the finder's
 * state. All but the tracking one go through `update`, which works out the change from the newest
 * state and records in `filterOption` which filter was touched last. Recorded choices are replaced
 * by new objects and lists, never altered in place.
 */
import { formatLabel } from '@core/format';

import type { FilterAffiliationType } from '../constants';
import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { AffiliationChoice, SearchFilterGroup, SearchFilterState } from '../state';
import { PROVIDER_FINDER_TAGS } from '../tags';
import type { KeyFilterField } from '../utils/filterModel';

type CodeAndName = { code: string; name: string };

/** Changes what the search is to be narrowed by. Nothing is searched for until the choices are applied. */
export function useSearchFilterToggle() {
  const { metrics, setState } = useProviderFinderContextOnly();
  /** The filter screen offers to apply whatever has changed. */
  const update = (filterOption: string, change: (state: SearchFilterState) => Partial<SearchFilterState>) =>
    setState((state) => ({ ...change(state), filterOption }));
  // Every group passes through `change`, so a callback must return the groups that it does not
  // mean as they are. Missing groups count as an empty list.
  const changeGroups = (filterOption: string, change: (group: SearchFilterGroup) => SearchFilterGroup) =>
    update(filterOption, ({ searchFilters = [] }) => ({ searchFilters: searchFilters.map(change) }));

  return {
    onAffiliationFilterUpdate: (type: FilterAffiliationType, choice?: AffiliationChoice) =>
      update(type, ({ otherSearchFilters }) => {
        // The old choice of this type is taken out first, so calling without a `choice` removes
        // the filter and leaves the other types alone.
        const { [type]: _replaced, ...others } = otherSearchFilters ?? {};
        return { otherSearchFilters: choice ? { ...others, [type]: choice } : others };
      }),
    onCareAndCostServiceChange: (name: string | undefined) =>
      update('service', () => ({ selectedCareAndCostServiceName: name })),
    onCorventaFilterUpdate: (option: CodeAndName) =>
      update(option.code, ({ appliedCorventaFilters: applied = [] }) => {
        // The length tells whether the option was applied. With A and B applied, choosing A leaves
        // B, one shorter, so B is kept; choosing C removes nothing, so C is added at the end.
        const others = applied.filter(({ code }) => code !== option.code);
        return { appliedCorventaFilters: others.length < applied.length ? others : [...applied, option] };
      }),
    /** A recognition can stand in two groups, and is chosen in both. */
    onMoreFilterToggle: (type: string, code: string) =>
      changeGroups(type, (group) => {
        const isMeant = group.type === type || (/recognition/i.test(group.type) && /recognition/i.test(type));
        if (!isMeant) return group;
        const toggled = group.options.map((option) =>
          option.code === code ? { ...option, applied: !option.applied } : option,
        );
        return { ...group, options: toggled };
      }),
    // At most the options with the chosen code end up applied, so an undefined choice clears a
    // group whose options all have codes.
    onRadioFilterChange: (type: string, chosen: string | undefined) =>
      changeGroups(type, (group) =>
        group.type === type
          ? { ...group, options: group.options.map((option) => ({ ...option, applied: option.code === chosen })) }
          : group,
      ),
    // A field that was never set counts as off, so its first toggle turns it on.
    onToggleFilterUpdate: (field: KeyFilterField) =>
      update(field, ({ searchToggleFilters }) => ({
        searchToggleFilters: { ...searchToggleFilters, [field]: !searchToggleFilters?.[field] },
      })),
    trackFilterSelection: (groupName: string, optionName: string) =>
      metrics.trackAction(
        formatLabel(PROVIDER_FINDER_TAGS.ACTIONS.SEARCH_RESULTS_FILTER_SELECTION, { groupName, optionName }),
      ),
  };
}
