/*
 * Turns the counts of answered and total questions into a bar with a percentage at the end of its
 * filled part. The share is worked out once, then used twice: unchanged for the number that is
 * shown and read aloud, and stretched for the drawn width.
 */
import { PixelRatio, View } from 'react-native';

import { ProgressBar, Text } from '@ui';

import { useStyles } from '../../../core/hooks';
import { DIGITAL_QUESTIONNAIRE_TESTID, generateTestId } from '../../config/testIds';

const { COMPONENT_TYPE, QUESTIONNAIRE } = DIGITAL_QUESTIONNAIRE_TESTID;

interface ProgressBarProps {
  accessibilityText: string;
  /** How many questions are answered. */
  current: number;
  questionnaireId: string;
  total: number;
}

/** There is always a stub to be seen. */
const STUB = 0.07;

/**
 * Gets the rounded percentage, so 1 of 300 still counts as 0 here.
 */
function getRightPadding(percentage: number): number {
  if (PixelRatio.get() < 2) return 3;
  return percentage === 0 ? 1 : 4;
}

export function DigitalQuestionnaireProgressBar({
  accessibilityText,
  current,
  questionnaireId,
  total,
}: ProgressBarProps) {
  const styles = useStyles().digitalQuestionnaireProgressBar;
  // A total of 0 gives an empty bar instead of a division by zero, and a count above the total
  // stops at 1.
  const share = total > 0 ? Math.min(1, current / total) : 0;
  // Rounding can reach 100 early: 299 of 300 shows 100%.
  const percentage = Math.round(share * 100);
  // Maps 0 to 1 onto 0.07 to 1. Half the questions give 0.07 + 0.93 * 0.5 = 0.535, so the bar is
  // 53.5% wide while the text says 50%. The text container uses the same width to keep the number
  // at the bar's end.
  const filled = STUB + (1 - STUB) * share;
  return (
    <View
      accessible
      style={styles.mainContainer}
      testID={generateTestId(QUESTIONNAIRE.QUESTIONNAIRE, COMPONENT_TYPE.PROGRESSBAR, questionnaireId)}
    >
      <ProgressBar
        progress={filled}
        size="large"
        styles={{ bar: styles.progressBar, container: styles.progressBarContainer }}
      />
      <View
        style={[
          styles.percentageTextContainer,
          { paddingRight: getRightPadding(percentage), width: `${filled * 100}%` },
        ]}
      >
        <Text
          accessibilityLabel={` ${accessibilityText} ${percentage}%`}
          accessibilityRole="progressbar"
          aria-live="polite"
          aria-valuemax={100}
          aria-valuemin={0}
          aria-valuenow={percentage}
          maxFontSizeMultiplier={1.1}
          style={styles.progressText}
          testID={generateTestId(QUESTIONNAIRE.QUESTIONNAIRE, COMPONENT_TYPE.PROGRESSBAR_TEXT, questionnaireId)}
        >
          {`${percentage}%`}
        </Text>
      </View>
    </View>
  );
}
