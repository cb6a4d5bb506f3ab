/*
 * Shows the applied filters as removable chips, at first no more than four, with buttons to reveal
 * the rest and to clear them. The parent owns the filters, and this component keeps just whether
 * the row is expanded.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Chip, ChipButton } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS } from '../../contract';

const { RESULTS_SHOW_LESS_FILTERS_ICON, RESULTS_SHOW_MORE_FILTERS_ICON } = COMMUNITY_RESOURCES_TAGS.ACTIONS;

const INITIAL_RENDER_LIMIT = 4;

interface FilterChipsContainerProps {
  filters: string[];
  onClearAllPress: () => void;
  onRemoveFilterPress: (label: string) => void;
}

export function FilterChipsContainer({ filters, onClearAllPress, onRemoveFilterPress }: FilterChipsContainerProps) {
  const { content, metrics, styles } = useCommunityResourcesContext('localResourcesSearchResult');
  const [expanded, setExpanded] = useState(false);
  const visible = expanded ? filters : filters.slice(0, INITIAL_RENDER_LIMIT);
  // How many filters lie beyond the limit. With six filters, four chips show and the button offers
  // 2 more; with four or fewer this is zero or negative and there is no toggle.
  const count = filters.length - INITIAL_RENDER_LIMIT;
  // Placed after the hooks, which must run in the same order on each render.
  if (visible.length === 0) return null;

  function onTogglePress() {
    // Reads the value from before the switch, so pressing while expanded is recorded as showing
    // less.
    metrics.trackAction(expanded ? RESULTS_SHOW_LESS_FILTERS_ICON : RESULTS_SHOW_MORE_FILTERS_ICON);
    setExpanded(!expanded);
  }

  // Chips are keyed by label, so filters must not repeat. Clearing everything is offered from two
  // chips on, as a single one has its own remove icon.
  return (
    <View style={styles.chips}>
      {visible.map((label) => (
        <Chip key={label} label={label} onIconPress={() => onRemoveFilterPress(label)} />
      ))}
      {count > 0 && (
        <ChipButton
          label={expanded ? content.showLess : formatLabel(content.showMore, { count })}
          onPress={onTogglePress}
        />
      )}
      {visible.length > 1 && <ChipButton label={content.clearAll} onPress={onClearAllPress} />}
    </View>
  );
}
