/*
 * Sends a repeating group to RepeatableGroup and draws any other as a heading above its fields.
 * The hook comes before the early return, so that each render calls the same hooks.
 */
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import { RepeatableGroup } from '../entries/RepeatableGroup';
import type { NormalizedGroup } from '../model/types';
import { GroupHeading } from './GroupHeading';
import { RegularGroupContent } from './RegularGroupContent';

export function GroupRenderer({ group }: { group: NormalizedGroup }) {
  const { styles } = useClaimsMicroappContext('groupRenderer');
  if (group.isRepeating) return <RepeatableGroup group={group} />;
  return (
    <View style={styles.container}>
      <GroupHeading group={group} />
      <RegularGroupContent group={group} />
    </View>
  );
}
