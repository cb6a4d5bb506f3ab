/*
 * Lays out the screen of one borough: the legend with its view switch on top and, below it, either
 * the map or a scrolling list of cards. Mode and centers come from useQuillonBorough, and both
 * views work from the same centers.
 */
import { View } from 'react-native';

import { ScrollView } from '@ui';

import { CommunityCenterCard } from './CommunityCenterCard';
import { QuillonServiceCentersMap } from './QuillonServiceCentersMap';
import { ServiceCenterLegend } from './ServiceCenterLegend';
import { useQuillonBorough } from './useQuillonBorough';

export function QuillonBorough() {
  const { mode, onViewToggle, serviceCenters, styles } = useQuillonBorough();
  // The borough was not recognized; the hook logs that in an effect, which still runs when nothing
  // is rendered.
  if (!serviceCenters) return null;

  // Switching to the list unmounts the map, so the chosen marker is forgotten.
  return (
    <View style={styles.container}>
      <ServiceCenterLegend mode={mode} onViewToggle={onViewToggle} serviceCenters={serviceCenters} />
      {mode === 'MAP' ? (
        <QuillonServiceCentersMap serviceCenters={serviceCenters} />
      ) : (
        <ScrollView contentContainerStyle={styles.list}>
          {serviceCenters.map((center) => (
            <CommunityCenterCard key={center.title} mode="LIST" serviceCenter={center} />
          ))}
        </ScrollView>
      )}
    </View>
  );
}
