/*
 * Shows a bar with two controls, one that unfolds the legend and one that switches between list
 * and map, with the legend's entries below it. The entries depend on the borough, since they are
 * drawn from the transit of its centers. Whether the legend is open is kept here, while the view
 * mode belongs to the parent and changes through onViewToggle.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { removeDuplicates } from '@core/utils';
import { Link, Text } from '@ui';

import { TransitIcon } from '../../components/TransitIcon';
import type { ServiceCenter } from '../../content/serviceCenters';
import { QUILLON_SERVICE_CENTERS_TAGS as TAGS } from '../../contract';
import { useQuillonServiceCentersContextOnly } from '../../QuillonServiceCentersContext';
import { getLegendEntry } from '../../utils/transit';
import type { ViewMode } from './useQuillonBorough';

interface ServiceCenterLegendProps {
  mode: ViewMode;
  onViewToggle: () => void;
  serviceCenters: ServiceCenter[];
}

export function ServiceCenterLegend({ mode, onViewToggle, serviceCenters }: ServiceCenterLegendProps) {
  const { content, getIconNode, metrics, styles: sheets } = useQuillonServiceCentersContextOnly();
  // Survives a switch of views, since the legend stays mounted above both of them.
  const [expanded, setExpanded] = useState(false);
  const { legend } = content;
  const styles = sheets.legend;
  // Compares icons by their legend entry, not by their line. In Queens, SUBWAY_7, SUBWAY_E and
  // SUBWAY_F all give localLine and share one entry, beside those for expressLine and busLine.
  const icons = removeDuplicates(
    serviceCenters.flatMap(({ transit }) => transit),
    getLegendEntry,
  );

  function onLegendPress() {
    // Only opening is recorded; expanded still holds the value from before the press.
    if (!expanded) metrics.trackAction(TAGS.ACTIONS[`QUILLON_SERVICE_CENTERS_${mode}_VIEW_SHOW_LEGEND_LINK`]);
    setExpanded(!expanded);
  }

  // The second control shows the icon and label of the view it leads to, so in LIST mode it offers
  // the map.
  return (
    <View style={styles.container}>
      <View style={styles.controls}>
        <Link
          aria-expanded={expanded}
          icon={getIconNode(expanded ? Icon.ANGLE_UP : Icon.ANGLE_DOWN)}
          iconEnd
          label={expanded ? legend.hide : legend.show}
          onPress={onLegendPress}
          role="button"
        />
        <Link
          icon={getIconNode(mode === 'LIST' ? Icon.MARKER : Icon.MENU)}
          label={mode === 'LIST' ? legend.mapView : legend.listView}
          onPress={onViewToggle}
          role="button"
        />
      </View>
      {expanded && (
        <View style={styles.entries}>
          {icons.map((key) => (
            <View key={key} style={styles.entry}>
              <TransitIcon transitIcon={key} />
              <Text bodySmall style={styles.text}>
                {legend[getLegendEntry(key)]}
              </Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}
