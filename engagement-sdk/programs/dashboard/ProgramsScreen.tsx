/*
 * Puts the dashboard in a scroll view without padding, so spacing is left to the dashboard's
 * styles.
 */
import { ScrollView } from '@ui';

import { ProgramsDashboard } from './ProgramsDashboard';

export function ProgramsScreen() {
  return (
    <ScrollView styles={fullWidth}>
      <ProgramsDashboard />
    </ScrollView>
  );
}

const fullWidth = { contentContainer: { paddingBottom: 0, paddingHorizontal: 0, paddingTop: 0 } };
