/*
 * Draws the steps of a form as a column of boxes and puts the fields into the box at
 * `currentStepIndex`. Layout reports the top of each step into a ref, from which one effect asks
 * the parent to scroll. A second effect moves accessibility focus to the new heading when the
 * index changes. No step state is held here: the caller moves the index and supplies each status.
 */
import { Fragment, type ReactNode, useCallback, useEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import { focusSoon } from '@platform/accessibility/focusSoon';
import { FocusTarget } from '@platform/accessibility/FocusTarget';

import { useComponentsTheme } from '../../theme';
import { Icon } from '../Icon/Icon';
import { Surface } from '../Surface/Surface';
import { Text } from '../Text/Text';

export interface FormStep {
  /** The step's place, counted from 0. */
  order: number;
  status: 'completed' | 'current' | 'pending';
  stepId: string;
  title: string;
}

export interface FormStepperProps {
  /** The fields of the current step. */
  children?: ReactNode;
  currentStepIndex: number;
  /** Asked to bring a height of the stepper into view. */
  onStepScrollTo?: (y: number) => void;
  steps: readonly FormStep[];
  testId: string;
}

const icons = {
  completed: { color: 'Green-100%', name: 'check-circle' },
  current: { color: 'Green-100%', name: 'circle-outline' },
  pending: { color: 'Schemes/Outline Variant', name: 'circle-outline' },
} as const;

/** The steps of a form under each other, of which the current one is open. */
export function FormStepper({ children, currentStepIndex, onStepScrollTo, steps, testId }: FormStepperProps) {
  const { colors } = useComponentsTheme();
  // Holds each step's y within the container, written under `order` but read by index, so `order`
  // has to match the place in `steps`. As a ref, it takes new measurements without another render.
  const tops = useRef(new Map<number, number>());
  // Aims at the step before the current one, which stays in view: index 2 gives the top of step 1,
  // and index 0 gives that of step 0. A top not measured yet counts as 0.
  const scroll = useCallback(
    () => onStepScrollTo?.(tops.current.get(Math.max(0, currentStepIndex - 1)) ?? 0),
    [currentStepIndex, onStepScrollTo],
  );
  // Runs on mount and whenever `scroll` changes, so a caller that passes a new `onStepScrollTo` on
  // each render asks for a scroll each time.
  useEffect(scroll, [scroll]);

  const currentRef = useRef<HostInstance>(null);
  // The index last handled, so that mounting leaves the focus alone and only a change of step
  // moves it.
  const lastIndex = useRef(currentStepIndex);
  useEffect(() => {
    if (lastIndex.current === currentStepIndex) return undefined;
    lastIndex.current = currentStepIndex;
    // React attaches refs before it runs effects, so the ref already points to the new heading.
    // What `focusSoon` returns becomes the effect's cleanup.
    return focusSoon(currentRef);
  }, [currentStepIndex]);

  return (
    <View testID={`${testId}-container`}>
      {steps.map(({ order, status, stepId, title }, index) => {
        const isCurrent = index === currentStepIndex;
        const icon = icons[status];
        // Status and index arrive separately: a step still marked pending is drawn at full
        // strength once the index reaches it.
        const isDim = status === 'pending' && !isCurrent;
        return (
          <Fragment key={stepId}>
            <View
              onLayout={({ nativeEvent }) => void tops.current.set(order, nativeEvent.layout.y)}
              style={isCurrent && styles.current}
            >
              <Surface
                aria-current={isCurrent ? 'step' : undefined}
                backgroundColor="Schemes/Surface"
                style={[styles.box, { borderColor: colors['Schemes/Outline Variant'] }, !isCurrent && styles.clipped]}
                testID={`${testId}-step-${stepId}`}
              >
                <Surface
                  backgroundColor="Schemes/Surface Container Lowest"
                  style={styles.header}
                  testID={`${testId}-step-header-${stepId}`}
                >
                  <Icon color={icon.color} name={icon.name} size={24} />
                  {/* Android leads nobody to the whole step, which says nothing itself. */}
                  <FocusTarget
                    accessible
                    aria-level={3}
                    ref={isCurrent ? currentRef : undefined}
                    role="heading"
                    style={styles.title}
                  >
                    <Text
                      color="Schemes/On Surface"
                      style={isDim && styles.dim}
                      testID={`${testId}-step-title-${stepId}`}
                      variant="titleMedium"
                    >
                      {title}
                    </Text>
                  </FocusTarget>
                </Surface>
                {isCurrent && children ? <View style={styles.content}>{children}</View> : null}
              </Surface>
            </View>
            {index < steps.length - 1 && (
              <View
                style={[
                  styles.connector,
                  { backgroundColor: colors[status === 'completed' ? 'Green-100%' : 'Schemes/Outline Variant'] },
                ]}
              />
            )}
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 12, borderWidth: 1 },
  clipped: { overflow: 'hidden' },
  connector: { height: 24, marginStart: 24, width: 2 },
  content: { gap: 16, padding: 16 },
  current: { zIndex: 1 },
  dim: { opacity: 0.7 },
  header: {
    alignItems: 'center',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 12,
  },
  title: { flex: 1 },
});
