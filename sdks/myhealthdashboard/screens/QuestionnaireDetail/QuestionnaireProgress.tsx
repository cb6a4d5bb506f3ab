/*
 * Shows the share of answered questions as a bar that follows the form while the member answers.
 */
import type { Control } from 'react-hook-form';

import { deepmerge } from '@core/utils';
import { ProgressBar } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { FormValues } from '../../utils/questionnaireForm';
import { useWatchAnsweredQuestions } from './useWatchAnsweredQuestions';

export function QuestionnaireProgress({ control }: { control: Control<FormValues> }) {
  const { content, styles } = useMyHealthDashboardContext('questionnaireProgress');
  const { answeredQuestions, totalQuestions } = useWatchAnsweredQuestions({ control });
  // Without questions the division would give NaN, so the bar stays at 0. Three of twelve answers
  // give 0.25.
  const progress = totalQuestions ? answeredQuestions / totalQuestions : 0;

  // The full style is merged over the normal one at exactly 1, which is when the two counts are
  // equal.
  return (
    <ProgressBar
      accessibilityLabel={content.accessibilityLabel}
      label
      progress={progress}
      size="large"
      styles={progress === 1 ? deepmerge(styles.progressBar, styles.progressBarFull) : styles.progressBar}
    />
  );
}
