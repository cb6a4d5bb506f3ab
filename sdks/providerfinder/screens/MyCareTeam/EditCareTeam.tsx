/*
 * Shows the care team list in edit mode, and gives one close callback to both the hook, for the
 * header icon, and the list, for an end of editing from within.
 */
import { ScrollView } from '@ui';

import { CareTeamList } from '../../components/CareTeam/CareTeamList';
import { useEditCareTeam } from './useEditCareTeam';

/** The care team over its own screen, to be changed. */
export function EditCareTeam({ onClosePress }: { onClosePress: () => void }) {
  const { styles, theme } = useEditCareTeam({ onClosePress });
  return (
    <ScrollView styles={styles.scrollView}>
      <theme.errorBoundary.screen>
        <CareTeamList editMode onEditClose={onClosePress} />
      </theme.errorBoundary.screen>
    </ScrollView>
  );
}
