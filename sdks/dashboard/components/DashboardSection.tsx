/*
 * Draws a band of the home screen: a header row with an optional link at its right, and the
 * children below. DashboardSection keeps only the children for itself and forwards every other
 * prop to the header, so testID marks the header row and not the whole band.
 */
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

import { ArrowLink, Text } from '@ui';

import { DashboardFeatures } from '../contract';
import { useDashboardContext } from '../DashboardContext';

interface DashboardSectionHeaderProps {
  /**
   * A string is drawn as a title with the heading role. An element is drawn as it is and has to
   * bring its own role and style.
   */
  header: string | ReactElement;
  /**
   * The link appears only when both this handler and a non-empty rightActionText are given; either
   * one alone draws nothing.
   */
  onRightActionPress?: () => void;
  rightAccessibilityLabel?: string;
  rightActionTestId?: string;
  rightActionText?: string;
  testID?: string;
}

function DashboardSectionHeader({
  header,
  onRightActionPress,
  rightAccessibilityLabel,
  rightActionTestId,
  rightActionText,
  testID,
}: DashboardSectionHeaderProps) {
  const { features, styles } = useDashboardContext('dashboardSectionHeader');
  const icon = features.isEnabled(DashboardFeatures.DASHBOARD_PROGRAMS) ? styles.programsLinkIcon : styles.linkIcon;
  return (
    <View style={styles.container} testID={testID}>
      {typeof header === 'string' ? (
        <Text h2 role="heading" style={styles.title}>
          {header}
        </Text>
      ) : (
        header
      )}
      {onRightActionPress && rightActionText ? (
        <ArrowLink
          accessibilityLabel={rightAccessibilityLabel}
          label={rightActionText}
          onPress={onRightActionPress}
          styles={{ iconEnd: { icon }, label: styles.linkLabel }}
          testID={rightActionTestId}
        />
      ) : null}
    </View>
  );
}

/** A titled band of the home screen. */
export function DashboardSection({ children, ...header }: DashboardSectionHeaderProps & { children: ReactNode }) {
  const { styles } = useDashboardContext('dashboardSection');
  return (
    <View style={styles.container}>
      <DashboardSectionHeader {...header} />
      {children}
    </View>
  );
}
