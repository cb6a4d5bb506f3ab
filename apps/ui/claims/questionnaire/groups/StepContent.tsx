/*
 * Renders the visible groups of one step in their given order. Only the step's own groups are
 * filtered here; the groups nested in them are filtered where they are drawn.
 */
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import { useVisible } from '../answers/visibility';
import type { NormalizedStep } from '../model/types';
import { GroupRenderer } from './GroupRenderer';

export function StepContent({ step }: { step: NormalizedStep }) {
  const { styles } = useClaimsMicroappContext('stepContent');
  return (
    <View style={styles.container}>
      {useVisible(step.groups).map((group) => (
        <GroupRenderer group={group} key={group.id} />
      ))}
    </View>
  );
}
