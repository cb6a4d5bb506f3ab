/*
 * Renders a group's title and help text, leaving out whichever is empty. A lone question wrapped
 * into a group has neither, so nothing stands above it.
 */
import { Surface, Text } from '@microapps/ui';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import type { NormalizedGroup } from '../model/types';

export function GroupHeading({ group: { helpText, title } }: { group: NormalizedGroup }) {
  const { styles } = useClaimsMicroappContext('groupRenderer');
  return (
    <>
      {title ? (
        <Text heading={3} variant="titleMedium">
          {title}
        </Text>
      ) : null}
      {helpText ? (
        <Surface backgroundColor="Schemes/Primary Container" style={styles.helpText}>
          <Text variant="bodySmall">{helpText}</Text>
        </Surface>
      ) : null}
    </>
  );
}
