/*
 * Lets the member switch between the coverage types of a plan. The choice is not kept in local
 * state but written to the route params of the summary screen, and the current one comes in as
 * coverageCode. Few types are drawn as tabs, more as a select, and both report through the same
 * function.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import type { Benefits } from '@core/models';
import { Select, Tabs } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitsParamList, Screen } from '../../contract';

/**
 * Three types still get tabs; a fourth turns the picker into a select.
 */
const MAX_TABS = 3;

interface CoverageTypePickerProps {
  coverageCode: Benefits.CoverageTypeCode;
  coverageTypes: { label: string; value: Benefits.CoverageTypeCode }[];
}

/**
 * Both params are set in one call: setParams merges into the existing ones, so mbrUid has to be
 * cleared explicitly, while the other params stay. An empty code changes nothing.
 */
export function CoverageTypePicker({ coverageCode, coverageTypes }: CoverageTypePickerProps) {
  const { content, styles } = useBenefitsContextOnly();
  const navigation = useNavigation<NavigationProp<BenefitsParamList, Screen.BENEFIT_SUMMARY>>();
  const { doneButton, selectCoverageType } = content.coverageSelection;
  // Whoever the screen was opened for, the member's own choice holds from here on.
  const select = (code?: Benefits.CoverageTypeCode | null) =>
    code && navigation.setParams({ coverageCode: code, mbrUid: undefined });

  if (coverageTypes.length < 2) return null;
  if (coverageTypes.length <= MAX_TABS) {
    return (
      <Tabs
        initialTab={coverageTypes.findIndex(({ value }) => value === coverageCode)}
        onTabChange={({ value }) => select(value)}
        tabs={coverageTypes}
      />
    );
  }
  return (
    <View style={styles.benefitSummary.picker}>
      <Select
        accessibilityLabel={selectCoverageType}
        doneText={doneButton}
        items={coverageTypes}
        onValueChange={select}
        pickerTitle={selectCoverageType}
        placeholder={null}
        value={coverageCode}
      />
    </View>
  );
}
