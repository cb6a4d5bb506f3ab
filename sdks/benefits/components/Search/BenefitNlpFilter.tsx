/*
 * Shows the search filters twice: as chips for the choices made, and as groups of checkboxes. The
 * choices and their order belong to the caller; ticking a box and removing a chip both report
 * through onFilterChange, and the new state comes back as props. What is kept here is whether a
 * long group is unfolded, plus the refs that move accessibility focus after a chip is removed.
 */
import { useRef, useState } from 'react';
import { type HostInstance, View } from 'react-native';

import { Benefits } from '@core/models';
import type { Modifier } from '@core/utils';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { Accordion, CheckBox, Chip, Field, Link, useAccessibility, useHasLargeText } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { NlpBenefitSummary } from '../../contract';
import { getSelectedLabels, type SummaryFilter } from './filters';

const LOCATIONS_SHOWN = 5;
/**
 * Replaces the accordion's padding and background at large text sizes, leaving the labels more
 * width.
 */
const withoutInset = { contentContainer: { backgroundColor: undefined, paddingHorizontal: 0 } };

/**
 * Used for both ticking and unticking, so the caller has to work out the new state from the
 * modifier.
 */
type OnFilterChange = (group: SummaryFilter, modifier: Modifier<NlpBenefitSummary>) => void;

function FilterSection({ group, onFilterChange }: { group: SummaryFilter; onFilterChange: OnFilterChange }) {
  const content = useBenefitsContextOnly().content.benefitNlpSearch;
  // Set by the inner accordion at the end, which has no content and serves as the switch for more
  // or fewer entries.
  const [showMore, setShowMore] = useState(false);
  const styles = useHasLargeText() ? withoutInset : undefined;
  // Five locations are shown without a switch; with six, five are shown and the switch reveals the
  // last. Other groups are shown in full, however long.
  const isLong = group.id === Benefits.FilterGroupId.SERVICE_LOCATION && group.modifiers.length > LOCATIONS_SHOWN;

  // Slicing to undefined keeps the whole list. Because the cut is at the end, unfolding doesn't
  // shift the indexes used as keys and test IDs.
  return (
    <Accordion expanded description={getSelectedLabels([group]).join(', ')} label={group.label} styles={styles}>
      {group.modifiers.slice(0, isLong && !showMore ? LOCATIONS_SHOWN : undefined).map((modifier, index) => (
        <Field
          key={index}
          reverse
          label={modifier.label}
          testID={`benefits.refine.filterHeader.${index}`}
          type="checkboxGroup"
        >
          <CheckBox
            checked={modifier.isSelected}
            onPress={() => onFilterChange(group, modifier)}
            testID={`benefits.refine.filterName.${index}`}
          />
        </Field>
      ))}
      {isLong && (
        <Accordion
          singleLine
          expanded={showMore}
          label={showMore ? content.showLess : content.showMore}
          onVisibilityToggle={setShowMore}
        />
      )}
    </Accordion>
  );
}

interface BenefitNlpFilterProps {
  filterGroups: SummaryFilter[];
  onClearPress: () => void;
  onFilterChange: OnFilterChange;
  /** The labels of the choices, in the order in which they were made. */
  selectedFiltersOrder: string[];
}

export function BenefitNlpFilter({
  filterGroups,
  onClearPress,
  onFilterChange,
  selectedFiltersOrder,
}: BenefitNlpFilterProps) {
  const { content, styles } = useBenefitsContextOnly();
  const { setAccessibilityFocus } = useAccessibility();
  // Both wrappers are rendered even without choices, so there is a focus target after the last
  // chip has gone.
  const chipsRef = useRef<HostInstance>(null);
  const groupsRef = useRef<HostInstance>(null);

  // A chip knows its label but not its group, so the groups are searched for it. The count read at
  // the end is still the one before the removal: with 2 chips one remains and the chips get the
  // focus, with 1 none does and the groups get it.
  function removeChip(label: string) {
    for (const group of filterGroups) {
      // The test for isSelected is needed because the same callback also ticks: an unselected
      // modifier with this label in another group would be switched on. If several selected ones
      // share the label, they are all reported, since one chip stands for them.
      for (const modifier of group.modifiers)
        if (modifier.isSelected && modifier.label === label) onFilterChange(group, modifier);
    }
    // A chip that is gone had the focus. A box that is unticked keeps it.
    setAccessibilityFocus(selectedFiltersOrder.length > 1 ? chipsRef : groupsRef);
  }

  // Chips follow the order of choice, not that of the groups. The label is their key, so the
  // caller must not list one twice.
  return (
    <View style={styles.parts.stack}>
      <Link label={content.benefitNlpSearch.clearAll} onPress={onClearPress} />
      <FocusTarget ref={chipsRef} style={styles.benefitNlpFilter.chipContainer}>
        {selectedFiltersOrder.map((label) => (
          <Chip key={label} label={label} onIconPress={() => removeChip(label)} />
        ))}
      </FocusTarget>
      <FocusTarget ref={groupsRef}>
        {filterGroups.map((group) => (
          <FilterSection key={group.id} group={group} onFilterChange={onFilterChange} />
        ))}
      </FocusTarget>
    </View>
  );
}
