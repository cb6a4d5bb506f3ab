/*
 * Reads the navigation parameters and passes them to the detail page inside a scroll view. An id
 * that is not a string is dropped, and ProgramDetail then falls back to an empty one. The other
 * parameters go through unchanged.
 */
import { ScrollView } from '@ui';

import { useNavigationParams, useStyles } from '../../core/hooks';
import { ProgramDetail } from './ProgramDetail';

export function ProgramDetailScreen(props: Parameters<typeof useNavigationParams>[0]) {
  const { programId, programType, selectedProgram, selectedVendorProgram } = useNavigationParams(props);
  const { rootContainer } = useStyles().programs.programDetail;
  return (
    <ScrollView styles={{ contentContainer: rootContainer }}>
      <ProgramDetail
        programId={typeof programId === 'string' ? programId : undefined}
        programType={programType}
        selectedProgram={selectedProgram}
        selectedVendorProgram={selectedVendorProgram}
      />
    </ScrollView>
  );
}
