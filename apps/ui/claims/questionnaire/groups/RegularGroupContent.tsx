/*
 * Renders a group's visible fields, with nested groups right after the field whose answer triggers
 * them and those without such a field at the end. NestedGroups and RegularGroupContent call each
 * other, so groups can be nested to any depth.
 */
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import { useVisible } from '../answers/visibility';
import { DynamicField } from '../fields/DynamicField';
import { isMultiline } from '../fields/isMultiline';
import { findDependentGroups } from '../model/normalizeQuestionnaire';
import type { FieldType, NormalizedField, NormalizedGroup } from '../model/types';

const WIDE: FieldType[] = ['attachment', 'checkbox', 'checkboxGroup', 'date', 'display', 'html', 'markdown', 'time'];

/**
 * An explicit size wins over the type: a date without a size is full width, but one with a size
 * other than 'full' gets half a cell.
 */
const shouldFieldBeFullWidth = (field: NormalizedField) =>
  field.size ? field.size === 'full' : WIDE.includes(field.type) || isMultiline(field);

/**
 * The nested groups are rendered only along with their field, so hiding the field hides them too.
 */
function FieldWithNestedGroup({ field, group }: { field: NormalizedField; group: NormalizedGroup }) {
  const { isMobile, styles } = useClaimsMicroappContext('regularGroupContent');
  return (
    <>
      <View style={isMobile || shouldFieldBeFullWidth(field) ? styles.fullCell : styles.halfCell}>
        <DynamicField field={field} />
      </View>
      <NestedGroups groups={findDependentGroups(group, field)} />
    </>
  );
}

function NestedGroups({ groups }: { groups: readonly NormalizedGroup[] }) {
  const { styles } = useClaimsMicroappContext('regularGroupContent');
  return useVisible(groups).map((group) => (
    <View key={group.id} style={styles.fullCell}>
      <RegularGroupContent group={group} />
    </View>
  ));
}

/** The fields of a group, each followed by what its answer brings up. */
export function RegularGroupContent({ group }: { group: NormalizedGroup }) {
  const { styles } = useClaimsMicroappContext('regularGroupContent');
  return (
    <View style={styles.row}>
      {useVisible(group.fields).map((field) => (
        <FieldWithNestedGroup field={field} group={group} key={field.id} />
      ))}
      <NestedGroups groups={findDependentGroups(group)} />
    </View>
  );
}
