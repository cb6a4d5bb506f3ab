/*
 * Draws the heading block of a coverage: group name, plan name, coverage type and caption, in that
 * order. A part whose string is empty or absent is left out. MedicalCoverageSelection reuses the
 * block for medical plans, taking the caption and the wording around the coverage type from the
 * content.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';

interface CoverageSelectionProps {
  caption?: string;
  coverageTypeName?: string;
  groupName?: string;
  planName: string;
}

export function CoverageSelection({ caption, coverageTypeName, groupName, planName }: CoverageSelectionProps) {
  const styles = useBenefitsContextOnly().styles.coverageSelection;
  return (
    <View style={styles.coverageTypeContainer}>
      {groupName ? (
        <Text h6 unmask style={styles.groupName}>
          {groupName}
        </Text>
      ) : null}
      {planName ? (
        <Text h2 role="heading" style={styles.planName}>
          {planName}
        </Text>
      ) : null}
      {coverageTypeName ? (
        <Text h3 style={styles.coverageName}>
          {coverageTypeName}
        </Text>
      ) : null}
      {caption ? <Text caption>{caption}</Text> : null}
    </View>
  );
}

/**
 * The caption stands after the spread, so the content title replaces a caption passed in. An empty
 * or absent coverageTypeName skips formatLabel, which keeps that line hidden instead of showing a
 * label with nothing filled in.
 */
export function MedicalCoverageSelection({ coverageTypeName, ...names }: CoverageSelectionProps) {
  const { coverageSelectionTitle, medicalCoverageTypeName } = useBenefitsContextOnly().content.medicalCoverageSelection;
  return (
    <CoverageSelection
      {...names}
      caption={coverageSelectionTitle}
      coverageTypeName={coverageTypeName && formatLabel(medicalCoverageTypeName, { coverageTypeName })}
    />
  );
}
