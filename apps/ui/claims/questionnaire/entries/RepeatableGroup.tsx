/*
 * Keeps a list of entries as a single form value under the group's id. The entries are shown as a
 * table or as cards, a dialog collects a new one, and both adding and deleting write a whole new
 * array through the same function. The add button goes once the list has reached the group's
 * maxOccurs: with a maximum of 3 it is there for two entries and gone for three.
 */
import { Button } from '@microapps/ui';
import { useRef, useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import type { HostInstance } from 'react-native';

import { getAnswerField, isPlainObject } from '@core/utils';
import { focusSoon } from '@platform/accessibility/focusSoon';
import { FocusTarget } from '@platform/accessibility/FocusTarget';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import type { Answers } from '../answers/visibility';
import { FieldError } from '../fields/FieldTexts';
import { GroupHeading } from '../groups/GroupHeading';
import type { NormalizedGroup } from '../model/types';
import { useQuestionnaireFieldContext } from '../QuestionnaireFieldContext';
import { EntryCards } from './EntryCards';
import { EntryDialog } from './EntryDialog';
import { getDisplayColumns } from './entryDisplay';
import { EntryTable } from './EntryTable';

/** A list of entries, such as each doctor who treated the patient. */
export function RepeatableGroup({ group }: { group: NormalizedGroup }) {
  const { content, isDesktop, styles } = useClaimsMicroappContext('repeatableGroup');
  const { registerFieldRef } = useQuestionnaireFieldContext();
  const { control, trigger } = useFormContext<Answers>();
  const { field, fieldState } = useController({ control, name: getAnswerField(group.id) });
  // The dialog is mounted only while this is true, so its form is thrown away on closing and the
  // next entry starts afresh.
  const [isAdding, setIsAdding] = useState(false);
  const container = useRef<HostInstance>(null);
  // Anything but an array counts as no entries, and items that are not plain objects are passed
  // over. Positions refer to this filtered list, which is also what gets written back.
  const entries: Answers[] = Array.isArray(field.value) ? field.value.filter(isPlainObject) : [];

  function change(next: Answers[]): void {
    field.onChange(next);
    // Validates again only if an error is showing, so that a corrected list loses its message
    // while a list without one is not checked early.
    if (fieldState.error) void trigger(field.name);
  }
  function remove(deleted: number): void {
    // Compares positions and not contents, because two entries may hold the same answers.
    change(entries.filter((_entry, index) => index !== deleted));
    // The entry takes the screen reader's place with it.
    focusSoon(container);
  }
  const Entries = isDesktop ? EntryTable : EntryCards;
  return (
    <FocusTarget
      ref={(view) => {
        // One view serves two ends: it takes the focus after a deletion, and it is registered
        // under the group's id like the view of a single question.
        container.current = view;
        registerFieldRef(group.id, view);
      }}
      style={styles.container}
    >
      <GroupHeading group={group} />
      {entries.length > 0 && <Entries columns={getDisplayColumns(group)} entries={entries} onEntryDelete={remove} />}
      {entries.length < group.maxOccurs && (
        <Button
          icon="plus"
          label={group.action ?? content.add}
          onPress={() => setIsAdding(true)}
          testID={`repeatableGroup-add-${group.id}`}
          variant="outlined"
        />
      )}
      <FieldError message={fieldState.error?.message ?? fieldState.error?.root?.message} />
      {isAdding && (
        <EntryDialog
          group={group}
          onAdd={(entry) => {
            setIsAdding(false);
            change([...entries, entry]);
          }}
          onDismiss={() => setIsAdding(false)}
        />
      )}
    </FocusTarget>
  );
}
