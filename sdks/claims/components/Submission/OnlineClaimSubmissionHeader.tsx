/*
 * Draws the top of a numbered step: the claim's title, the step counter with a progress bar, and
 * optional texts around them. It keeps no state; the caller supplies the texts and the position.
 */
import type { Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { formatLabel } from '@core/format';
import { ProgressBar, Text } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { useClaimsContext } from '../../ClaimsContext';

export interface StepHeaderContent {
  /** Markdown. */
  formDescription?: string;
  formTitle?: string;
  headerTitle: string;
  stepLabel: string;
}

interface HeaderProps {
  content: StepHeaderContent;
  headerRef?: Ref<HostInstance>;
  headerTestID?: string;
  /**
   * Must be above zero, since the progress is step divided by limit. Step 2 of 4 puts the bar at
   * 0.5.
   */
  limit: number;
  step: number;
  subtitle?: string;
}

export function OnlineClaimSubmissionHeader({ content, headerRef, headerTestID, limit, step, subtitle }: HeaderProps) {
  const { styles } = useClaimsContext('onlineClaimSubmissionHeader');
  // The optional texts use a conditional with null because an empty string left by && would end up
  // as bare text inside a View, which React Native does not allow.
  return (
    <View style={styles.container}>
      <Text
        h1
        maxFontSizeMultiplier={1.5}
        ref={headerRef}
        role="heading"
        style={styles.headerTitle}
        testID={headerTestID}
      >
        {content.headerTitle}
      </Text>
      {subtitle ? <Text style={styles.headerSubtitle}>{subtitle}</Text> : null}
      <View style={styles.progressBarContainer}>
        <Text bodySmall>{formatLabel(content.stepLabel, { currentStep: step, totalSteps: limit })}</Text>
        <ProgressBar progress={step / limit} size="small" />
      </View>
      {content.formTitle ? (
        <Text h3 role="heading" style={styles.descriptionHeaderTitle}>
          {content.formTitle}
        </Text>
      ) : null}
      {content.formDescription ? (
        <MarkdownRenderer content={content.formDescription} renderOptions={{ bodyPreset: 'bodySmall' }} />
      ) : null}
    </View>
  );
}
