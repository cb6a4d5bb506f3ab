/*
 * Renders one plan as a block: its coverage label, a start date tag where there is one, the plan
 * names, and the covered members with initials and year of birth. useContractDetails prepares the
 * values, so this component just lays them out.
 */
import { View } from 'react-native';

import { getFullName, getInitials } from '@core/format';
import { Circle, Tag, Text } from '@ui';

import type { PlanRecord } from '../../state';
import { useContractDetails } from './useContractDetails';

/**
 * Cuts the year off the front of the date of birth, which must therefore start with it:
 * '1984-05-02' gives '1984'. A member without a date gets an empty text.
 */
const YEAR_LENGTH = 4;

/** What a plan covers, and whom. */
export function ContractDetails({ contract }: { contract: PlanRecord }) {
  // The members are full records here, already looked up from the contract's references.
  // effectiveDateLabel is undefined unless the plan is still to come, and then no tag is drawn.
  const { content, contractDetailsTestId, coverageLabel, effectiveDateLabel, members, planLabel, styles } =
    useContractDetails(contract);

  return (
    <View style={styles.container} testID={`plan-${contractDetailsTestId}`}>
      <Text h5>{coverageLabel}</Text>
      {effectiveDateLabel && (
        <Tag color="lightGray" label={effectiveDateLabel} numberOfLines={2} styles={styles.effectiveDateTag} />
      )}
      <Text bodySmall style={styles.planLabel}>
        <Text bold bodySmall style={styles.includesLabel}>
          {`${content.planLabelPrefix} `}
        </Text>
        <Text bodySmall style={styles.planNames}>
          {planLabel}
        </Text>
      </Text>
      <View style={styles.memberListContainer}>
        {members.map((member) => (
          <View key={member.primaryId} style={styles.memberContainer}>
            <Circle accessibilityLabel={getFullName(member)} size="small" styles={styles.circle} testID="user-icon">
              <Text caption2 maxFontSizeMultiplier={1}>
                {getInitials(member)}
              </Text>
            </Circle>
            <Text caption style={styles.year}>
              {member.dateOfBirth?.slice(0, YEAR_LENGTH)}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}
