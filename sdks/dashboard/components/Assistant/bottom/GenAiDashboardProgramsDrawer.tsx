/*
 * Lists the member's programs in a drawer, with buttons to view all of them or close. It holds no
 * state: visibility and handlers come from the parent. The list loads inside an error boundary
 * within the drawer, so the title and buttons stay usable while it loads or after it fails.
 */
import { Drawer, NavigationLink, Text } from '@ui';

import type { Program } from '../../../contract';
import { GenAiErrorBoundary } from '../GenAiErrorBoundary';
import { useAssistant } from '../useAssistant';
import { type CloseReason, useGenAiDashboardPrograms } from './useGenAiBottomWidget';

const TEST_ID = 'dashboard.genAiBottomWidget';

interface GenAiDashboardProgramsDrawerProps {
  isDrawerVisible: boolean;
  onProgramCardPress: (program: Program) => void;
  /**
   * The reason tells analytics which control closed the drawer, and its presence is also what
   * makes the parent's handler close rather than open.
   */
  onRequestClose: (reason: CloseReason) => void;
  onViewAllProgramPress: () => void;
}

/**
 * Shown both for an empty list and for a failed load, so the member sees the same text in either
 * case.
 */
function ProgramsUnavailable() {
  const { content, styles } = useAssistant('genAiDashboardPrograms');
  return <Text style={styles.unavailable}>{content.programsUnavailableInfo}</Text>;
}

function GenAiDashboardPrograms({ onProgramCardPress }: Pick<GenAiDashboardProgramsDrawerProps, 'onProgramCardPress'>) {
  const { styles } = useAssistant('genAiDashboardPrograms');
  // Suspends until the programs arrive, so an empty array here means there are none, not that they
  // are still loading.
  const { programs } = useGenAiDashboardPrograms();
  if (programs.length === 0) return <ProgramsUnavailable />;

  return programs.map((program) => (
    <NavigationLink
      key={program.id}
      inverted
      label={program.title}
      onPress={() => onProgramCardPress(program)}
      styles={styles.navigationLink}
      subtitle={program.description}
      testID={`${TEST_ID}.programCard`}
    />
  ));
}

export function GenAiDashboardProgramsDrawer({
  isDrawerVisible,
  onRequestClose,
  ...props
}: GenAiDashboardProgramsDrawerProps) {
  // The theme is needed for the spinner's minimum height, 174 * scale, for example 261 at scale
  // 1.5.
  const { content, styles, theme } = useAssistant('genAiDashboardProgramsDrawer');
  return (
    <Drawer
      buttons={[
        {
          onPress: props.onViewAllProgramPress,
          testID: `${TEST_ID}.viewAllProgramsButton`,
          title: content.viewAllProgramButtonText,
          transparent: true,
        },
        {
          // The footer button reports close_button, while a close request from the Drawer itself
          // reports close_icon.
          onPress: () => onRequestClose('close_button'),
          styles: styles.closeButton,
          testID: `${TEST_ID}.closeButton`,
          title: content.closeButtonText,
          transparent: true,
        },
      ]}
      inverted
      onRequestClose={() => onRequestClose('close_icon')}
      styles={styles.drawer}
      title={content.programsButtonText}
      titleTestID={`${TEST_ID}.myProgramTitle`}
      visible={isDrawerVisible}
    >
      <GenAiErrorBoundary errorFallback={<ProgramsUnavailable />} expectedHeight={174 * theme.scale}>
        <GenAiDashboardPrograms onProgramCardPress={props.onProgramCardPress} />
      </GenAiErrorBoundary>
    </Drawer>
  );
}
