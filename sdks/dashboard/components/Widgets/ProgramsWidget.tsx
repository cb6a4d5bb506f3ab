/*
 * Draws a section of program links below a header with a link to more of them. The list is a
 * component of its own, and the section around it supplies the press handler.
 */
import { ImageLink, WidgetErrorBoundary } from '@ui';

import type { Program } from '../../contract';
import { useDashboardContext } from '../../DashboardContext';
import { DashboardSection } from '../DashboardSection';
import { usePrograms, useProgramsWidget } from './useProgramsWidget';

/**
 * Calls usePrograms here and not in ProgramsWidget, because an error boundary catches only what is
 * thrown by the components below it. If the list throws, the section's header stays on screen.
 */
function DashboardPrograms({ onProgramCardPress }: { onProgramCardPress: (program: Program) => void }) {
  const { styles } = useDashboardContext('programs');
  return usePrograms().map((program) => (
    <ImageLink
      key={program.id}
      image={program.image ? { uri: program.image } : undefined}
      onPress={() => onProgramCardPress(program)}
      styles={styles.imagelink}
      subtitle={program.description}
      testID="dashboard.programs.cardDetails"
      title={program.title}
    />
  ));
}

export function ProgramsWidget() {
  const { content, onMoreLinkPress, onProgramCardPress, scale } = useProgramsWidget();
  return (
    <DashboardSection
      header={content.benefitsTitle}
      onRightActionPress={onMoreLinkPress}
      rightActionTestId="dashboard.programs.viewAll"
      rightActionText={content.moreLink}
      testID="dashboard.programs.title"
    >
      <WidgetErrorBoundary expectedHeight={174 * scale}>
        <DashboardPrograms onProgramCardPress={onProgramCardPress} />
      </WidgetErrorBoundary>
    </DashboardSection>
  );
}
