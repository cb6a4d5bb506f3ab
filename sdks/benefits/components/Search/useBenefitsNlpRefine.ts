/*
 * Keeps a working copy of the search filters while the member edits them, and passes it to the
 * caller when the member applies it. Each change goes to local state, so the result count previews
 * the edited filters before the caller hears of them. A second piece of state remembers the chosen
 * labels in the order they were picked.
 */
import { useState } from 'react';

import { applyModifiers, type Modifier, selectModifier } from '@core/utils';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type NlpBenefitSummary } from '../../contract';
import { getSelectedLabels, type SummaryFilter } from './filters';

export interface RefineProps {
  /** Every result, whatever the filters. */
  benefitsNlpSummary: NlpBenefitSummary[];
  onFiltersUpdate: (groups: SummaryFilter[]) => void;
  selectedFilters: SummaryFilter[];
}

export function useBenefitsNlpRefine({ benefitsNlpSummary, onFiltersUpdate, selectedFilters }: RefineProps) {
  const { content, metrics } = useBenefitsContextOnly();
  // Both states take the prop on the first render alone, so a later change of selectedFilters does
  // not reach them until the hook mounts again.
  const [modifiedFilters, setModifiedFilters] = useState(selectedFilters);
  const [selectedFiltersOrder, setOrder] = useState(() => getSelectedLabels(selectedFilters));

  return {
    content: content.benefitNlpSearch,
    modifiedFilters,
    resultsCount: applyModifiers(benefitsNlpSummary, modifiedFilters).length,
    selectedFiltersOrder,
    onApplyPress: () => {
      metrics.trackAction(BENEFITS_TAGS.ACTIONS.BENEFITS_SEARCH_FILTER_BY_VIEW_RESULTS);
      onFiltersUpdate(modifiedFilters);
    },
    onClearPress: () => {
      metrics.trackAction(BENEFITS_TAGS.ACTIONS.BENEFITS_SEARCH_FILTER_BY_CLEAR_ALL);
      setOrder([]);
      setModifiedFilters(
        modifiedFilters.map((group) => ({
          ...group,
          modifiers: group.modifiers.map((each) => ({ ...each, isSelected: false })),
        })),
      );
    },
    onFilterChange: (group: SummaryFilter, modifier: Modifier<NlpBenefitSummary>) => {
      setModifiedFilters((groups) => selectModifier(groups, group, modifier));
      // The modifier carries its state from before the press. With labels [A, B], pressing the
      // selected A gives [B], and pressing the unselected C gives [A, B, C].
      setOrder((labels) => [
        ...labels.filter((label) => label !== modifier.label),
        ...(modifier.isSelected ? [] : [modifier.label]),
      ]);
    },
  };
}
