import { useState } from 'react';

import { type FilterGroup, type Modifier, selectModifier, type SortGroup } from '@core/utils';
import { Drawer, SortFilter } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { Refinement } from './refinement';

interface RefineDrawerProps<T> {
  /** What Reset restores. */
  defaults: Refinement<T>;
  onApply: (refinement: Refinement<T>) => void;
  onRequestClose: () => void;
  selected: Refinement<T>;
  title: string;
  visible: boolean;
}

function useRefineButtons({ onApplyPress, onResetPress }: Record<'onApplyPress' | 'onResetPress', () => void>) {
  const texts = useClaimsContextOnly().content.refineClaimsPage;
  return [
    { onPress: onApplyPress, testID: 'claims.refine.button.applySelections', title: texts.applySelection },
    {
      accessibilityLabel: `${texts.resetSelection} ${texts.last24Months}`,
      inverted: true,
      onPress: onResetPress,
      testID: 'claims.refine.button.resetSelections',
      title: texts.resetSelection,
    },
  ];
}

function selectOnly<T, Group extends SortGroup<T>>(groups: Group[], group: Group, chosen?: Modifier<T>): Group[] {
  const modifiers = group.modifiers.map((modifier) => ({ ...modifier, isSelected: modifier === chosen }));
  return groups.map((each) => (each === group ? { ...group, modifiers } : each));
}

/** Works on a copy of the choices, which counts once it is applied. */
export function RefineDrawer<T>({ defaults, onApply, onRequestClose, selected, title, visible }: RefineDrawerProps<T>) {
  const { content, metrics } = useClaimsContextOnly();
  const [draft, setDraft] = useState<Refinement<T>>();
  const { filters, sorters } = draft ?? selected;

  function track(modifier?: Modifier<T>) {
    if (modifier?.adobeTag) metrics.trackAction(modifier.adobeTag);
  }

  function onFilterChange(group: FilterGroup<T>, modifier?: Modifier<T>) {
    track(modifier);
    setDraft({
      filters: modifier ? selectModifier(filters, group, modifier) : selectOnly<T, FilterGroup<T>>(filters, group),
      sorters,
    });
  }

  function onSorterChange(group: SortGroup<T>, modifier: Modifier<T>) {
    track(modifier);
    setDraft({ filters, sorters: selectOnly(sorters, group, modifier) });
  }

  function onClose() {
    setDraft(undefined);
    onRequestClose();
  }

  const buttons = useRefineButtons({
    onApplyPress() {
      onApply({ filters, sorters });
      setDraft(undefined);
    },
    onResetPress: () => setDraft(defaults),
  });

  return (
    <Drawer buttons={buttons} onRequestClose={onClose} title={title} visible={visible}>
      <SortFilter
        doneText={content.sortFilter.doneButton}
        filterGroups={filters}
        filterTitle={content.refineClaimsPage.filterBy}
        onFilterChange={onFilterChange}
        onSorterChange={onSorterChange}
        sorterGroups={sorters}
      />
    </Drawer>
  );
}
