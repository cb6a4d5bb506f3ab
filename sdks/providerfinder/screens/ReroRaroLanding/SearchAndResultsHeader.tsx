/*
 * Draws the buttons for member, place and plan above whatever search field is passed in, and folds
 * the buttons while the field stays. The scroll values go straight to useSearchAndResultsHeader,
 * which answers with the fold state and the labels. In return the row of buttons reports its
 * height through measureChoices, because the hook folds only when the content can scroll further
 * than that height.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { ExpandableArea } from '@ui';

import { UtilityButton } from '../../components/UtilityButton/UtilityButton';
import { type ScrolledContent, useSearchAndResultsHeader } from './useSearchAndResultsHeader';

interface SearchAndResultsHeaderProps extends ScrolledContent {
  /** The search field. It stays while the choices above it make room. */
  children?: ReactNode;
  onLocationPress: () => void;
  /** Absent where there is nobody else to choose. */
  onMemberPress?: () => void;
  onPlanPress: () => void;
}

/** Whom, in which plan and where the search is for. */
export function SearchAndResultsHeader({
  children,
  onLocationPress,
  onMemberPress,
  onPlanPress,
  ...content
}: SearchAndResultsHeaderProps) {
  // Here content holds just scrollRoom and scrollY. Without scrollY the hook receives no position,
  // so the choices stay unfolded.
  const { coverageLabel, isFolded, measureChoices, memberLabel, placeLabel, styles, testId } =
    useSearchAndResultsHeader(content);
  // Shared by the buttons, so that they grow and wrap by the same rule.
  const choice = { style: { container: styles.choice } };

  return (
    <View style={styles.container}>
      <ExpandableArea isCollapsed={isFolded}>
        <View onLayout={measureChoices} style={styles.choices}>
          {onMemberPress && (
            <UtilityButton
              {...choice}
              icon={Icon.USER_MALE_CIRCLE}
              label={memberLabel}
              onPress={onMemberPress}
              testID={testId('member')}
            />
          )}
          <UtilityButton
            {...choice}
            icon={Icon.MARKER}
            label={placeLabel}
            onPress={onLocationPress}
            testID={testId('location')}
          />
          <UtilityButton
            {...choice}
            icon={Icon.TRUST}
            label={coverageLabel}
            onPress={onPlanPress}
            testID={testId('plan')}
          />
        </View>
      </ExpandableArea>
      {children}
    </View>
  );
}
