import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Benefits } from '@core/models';
import { Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { PlanPhase } from '../../contract';

interface ProgressIndicatorProps<Phase> {
  planInformation: Phase[];
  renderDetails?: (phase: Phase) => ReactNode;
}

const isComplete = ({ status }: PlanPhase) => status === Benefits.PlanStatus.COMPLETE;

/** The phases of the plan year, one below the other. */
export function ProgressIndicator<Phase extends PlanPhase>({
  planInformation,
  renderDetails,
}: ProgressIndicatorProps<Phase>) {
  const {
    content,
    styles: { parts, progressIndicator: styles },
  } = useBenefitsContextOnly();
  const lastPhase = planInformation.at(-1);
  const currentPhase = planInformation.find((phase) => !isComplete(phase)) ?? lastPhase;

  return (
    <View>
      {planInformation.map((phase) => (
        <View
          key={phase.name}
          style={styles.container}
          testID={phase === currentPhase ? 'benefits.progressIndicator.current' : undefined}
        >
          <View style={styles.subContainer}>
            <View
              style={[
                styles.dot,
                isComplete(phase) && styles.completedDot,
                phase === currentPhase && styles.currentDot,
              ]}
            />
            {phase !== lastPhase && (
              <View style={[styles.verticalLine, isComplete(phase) ? styles.completedLine : styles.inProgressLine]} />
            )}
          </View>
          <View style={styles.textContainer}>
            <View style={parts.row}>
              <Text h5 role="heading">
                {phase.name}
              </Text>
              {phase === currentPhase && (
                <View style={styles.youAreHereContainer}>
                  <Text caption2 style={styles.youAreHereText}>
                    {content.planAtGlance.progressIndicator.youAreHere}
                  </Text>
                </View>
              )}
            </View>
            <Text caption>{phase.description}</Text>
            {renderDetails?.(phase)}
          </View>
        </View>
      ))}
    </View>
  );
}
