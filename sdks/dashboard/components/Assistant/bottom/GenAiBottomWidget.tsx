/*
 * Draws the assistant's bottom row: a button that opens the programs drawer, if programs are
 * available, and one that shows deductible progress and links to benefits. State and handlers come
 * from useGenAiBottomWidget. The progress figures load inside their own boundary, so the rest of
 * the row appears without waiting for them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { ProgressBar, Text, TextGradient, Touchable, useHasLargeText } from '@ui';

import { GenAiErrorBoundary } from '../GenAiErrorBoundary';
import { useAssistant } from '../useAssistant';
import { GenAiDashboardProgramsDrawer } from './GenAiDashboardProgramsDrawer';
import { useGenAiBottomWidget, useGenAiPlanProgressButton } from './useGenAiBottomWidget';

/**
 * The programs drawer uses the same prefix for its own test IDs, so change both together.
 */
const TEST_ID = 'dashboard.genAiBottomWidget';

function Title({ children }: { children: string }) {
  const { styles } = useAssistant('genAiButton');
  return (
    <Text h5 numberOfLines={1} style={styles.title}>
      {children}
    </Text>
  );
}

/**
 * The chevron sits outside the flexible content view, so long content wraps or is cut before
 * reaching it. With large text the button takes the full row width.
 */
function GenAiButton({ children, onPress, testID }: { children: ReactNode; onPress: () => void; testID: string }) {
  const { getIcon, styles } = useAssistant('genAiButton');
  return (
    <Touchable
      onPress={onPress}
      role="link"
      style={[styles.button, useHasLargeText() && styles.wideButton]}
      testID={testID}
    >
      <View style={styles.content}>{children}</View>
      {getIcon(Icon.ANGLE_RIGHT_MATERIAL, { style: styles.chevron })}
    </Touchable>
  );
}

function GenAiPlanProgressButton() {
  const { colors, content, styles } = useAssistant('genAiPlanProgressButton');
  // This read can suspend or throw, which is why it lives in a child component. Called in
  // GenAiBottomWidget it would run above the boundary and take the whole row with it.
  const { progressPercentage, progressValue } = useGenAiPlanProgressButton();
  return (
    <>
      <View style={styles.texts}>
        <TextGradient gradientColors={colors.gradients.icon} h3>
          {progressPercentage}
        </TextGradient>
        <Text caption numberOfLines={2} style={styles.deductibleText}>
          {content.deductibleMetText}
        </Text>
      </View>
      <ProgressBar
        color={colors.gradients.icon}
        gradientDirection="vertical"
        progress={progressValue}
        size="small"
        styles={styles.progressBar}
      />
    </>
  );
}

export function GenAiBottomWidget() {
  const { content, styles } = useAssistant('genAiBottomWidget');
  // onProgramDrawerToggle takes an optional close reason, so the programs button calls it through
  // an arrow function. Passed directly, it would receive the press event as a reason and close the
  // drawer instead of opening it.
  const widget = useGenAiBottomWidget();
  // Serves as both loading and error fallback, which keeps the button labelled and pressable and
  // avoids a retry button nested inside it.
  const planProgress = <Title>{content.planProgress}</Title>;
  return (
    <View style={styles.container} testID={TEST_ID}>
      {widget.hasPrograms && (
        <GenAiButton onPress={() => widget.onProgramDrawerToggle()} testID={`${TEST_ID}.programsButton`}>
          <Title>{content.programsButtonText}</Title>
        </GenAiButton>
      )}
      <GenAiButton onPress={widget.onDeductibleMetPress} testID={`${TEST_ID}.deductibleButton`}>
        <GenAiErrorBoundary errorFallback={planProgress} suspenseFallback={planProgress}>
          <GenAiPlanProgressButton />
        </GenAiErrorBoundary>
      </GenAiButton>
      <GenAiDashboardProgramsDrawer
        isDrawerVisible={widget.isDrawerVisible}
        onProgramCardPress={widget.handleProgramCardPress}
        onRequestClose={widget.onProgramDrawerToggle}
        onViewAllProgramPress={widget.onViewAllProgramPress}
      />
    </View>
  );
}
