import { View } from 'react-native';

import { Button, Field, Link, ScrollView, Select, Text } from '@ui';

import { IncentivesScreen } from '../IncentivesScreen/IncentivesScreen';
import { useIncentivesPlanSelection } from './useIncentivesPlanSelection';

export function IncentivesPlanSelection() {
  const { content, groupDropdownItems, groupId, isMultiContract, onCancelPress, onNextPress, onPlanSelection, styles } =
    useIncentivesPlanSelection();
  if (!isMultiContract) return <IncentivesScreen groupId={groupId} />;

  return (
    <ScrollView>
      <Text bodySmall style={styles.header} testID="incentives.incentivesPlanSelection.title">
        {content.title}
      </Text>
      <Field label={content.selectPlanLabel}>
        <Select
          accessibilityHint={content.selectPlanAccessibilityHint}
          accessibilityLabel={content.selectPlan}
          items={groupDropdownItems}
          onValueChange={onPlanSelection}
          pickerTitle={content.selectPlanLabel}
          placeholder={content.selectPlan}
          testID="incentives.incentivesPlanSelection.planType"
          value={groupId}
        />
      </Field>
      <View style={styles.buttons}>
        <Button
          disabled={!groupId}
          onPress={onNextPress}
          testID="incentives.incentivesPlanSelection.nextButton"
          title={content.nextButton}
        />
        <View style={styles.cancel}>
          <Link
            label={content.cancelButton}
            onPress={onCancelPress}
            testID="incentives.incentivesPlanSelection.cancelButton"
          />
        </View>
      </View>
    </ScrollView>
  );
}
