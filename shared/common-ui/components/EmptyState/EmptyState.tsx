/*
 * Shows a centred message for a place that has nothing to list: an illustration, a heading, and
 * optionally a body and actions. Just the title is required, and each missing part leaves out its
 * wrapper too, so no empty view adds a gap to the column.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { NoResultsFound } from '../Illustrations/Illustrations';
import { Text } from '../Text/Text';

interface EmptyStateProps {
  body?: string;
  /** What the member can do about it: buttons or links. */
  children?: ReactNode;
  /** `NoResultsFound` unless given; `null` for none. */
  illustration?: ReactNode;
  styles?: StyleOverrides<'emptyState'>;
  testID?: string;
  title: string;
}

/**
 * The default illustration applies to `undefined` alone, which is why `null` can switch it off.
 */
export function EmptyState({
  body,
  children,
  illustration = <NoResultsFound />,
  styles: overrides,
  testID,
  title,
}: EmptyStateProps) {
  const styles = useStyles('emptyState', overrides);
  return (
    <View style={styles.container} testID={testID}>
      {illustration ? <View style={styles.illustration}>{illustration}</View> : null}
      <Text h3 role="heading" styles={styles.title}>
        {title}
      </Text>
      {body ? (
        <Text body styles={styles.body}>
          {body}
        </Text>
      ) : null}
      {children ? <View style={styles.actions}>{children}</View> : null}
    </View>
  );
}
