/*
 * Gathers the chosen filters from several places in the state into one list of chips. Each chip
 * carries its own onRemove, which calls the matching handler of useSearchFilterToggle, so removing
 * needs no knowledge of the kind of filter. Clearing everything runs the same handlers one after
 * another.
 */
import { formatLabel } from '@core/format';
import { FilterChips } from '@ui';

import { FilterAffiliationType } from '../../constants';
import { useSearchFilterToggle } from '../../hooks/useSearchFilterToggle';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { SearchFilterGroup } from '../../state';
import { type KeyFilterField, noPreference } from '../../utils/filterModel';

interface AppliedSearchFiltersProps {
  appliedFilters: { appliedCount: number; moreFilters: SearchFilterGroup[]; toggleFilters: KeyFilterField[] };
}

/** What is chosen so far. Each choice can be taken back here. */
export function AppliedSearchFilters({ appliedFilters }: AppliedSearchFiltersProps) {
  const { content, state } = useProviderFinderContext('appliedSearchFilters');
  // Borrowed from the checkboxes, so a chip reads exactly like the box it stands for.
  const keyFilters = useProviderFinderContext('keySearchFilters').content;
  const filters = useSearchFilterToggle();
  const { appliedCount, moreFilters, toggleFilters } = appliedFilters;
  // The count comes from the caller and alone decides whether anything is drawn. The return has to
  // follow the hooks, which must run on every render.
  if (appliedCount === 0) return null;

  const service = state.selectedCareAndCostServiceName;
  const chips = [
    ...toggleFilters.map((field) => ({
      key: field,
      label: keyFilters[field],
      onRemove: () => filters.onToggleFilterUpdate(field),
    })),
    ...moreFilters.flatMap(({ options, title, type }) =>
      options.map(({ code, name }) => ({
        key: `${type} ${code}`,
        label: formatLabel(content.choice, { group: title, option: name }),
        // A code is looked up within its group, so the type goes along. The chip's key joins both
        // for the same reason.
        onRemove: () => filters.onMoreFilterToggle(type, code),
      })),
    ),
    ...Object.values(FilterAffiliationType).flatMap((type) => {
      const choice = state.otherSearchFilters?.[type];
      // A choice without an id gets no chip.
      if (!choice?.id) return [];
      // The member's own group would otherwise be chosen again.
      const instead = type === FilterAffiliationType.YourMedicalGroup ? noPreference : undefined;
      return { key: type, label: choice.name, onRemove: () => filters.onAffiliationFilterUpdate(type, instead) };
    }),
    ...(state.appliedCorventaFilters ?? []).map((option) => ({
      key: option.code,
      label: option.name,
      onRemove: () => filters.onCorventaFilterUpdate(option),
    })),
    ...(service
      ? [{ key: 'service', label: service, onRemove: () => filters.onCareAndCostServiceChange(undefined) }]
      : []),
  ];
  // All removals run within one press, without a render between them. A handler added here must
  // not count on seeing the state rendered after the previous one.
  return <FilterChips chips={chips} onClearAllPress={() => chips.forEach(({ onRemove }) => onRemove())} />;
}
