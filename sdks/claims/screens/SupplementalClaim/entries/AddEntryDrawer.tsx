/*
 * Provides the two-level drawer in which a provider or facility is typed in. The first level shows
 * the caller's form with its buttons, the second a picker for a date or time. An EntryPickerField
 * inside that form switches to the second level, and the picked text goes back through
 * picker.onSubmit.
 */
import type { ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';

import { LevelTwoModal, useLevelTwoModalContext } from '@ui';

import { useClaimsContextOnly } from '../../../ClaimsContext';
import { FormPickerField, type FormPickerProps } from '../../../components/Supplemental/FormPicker';
import { Picker, type PickerType } from '../../../components/Supplemental/pickers';

interface AddEntryDrawerProps {
  children: ReactNode;
  onAddPress: () => void;
  onClose: () => void;
  /** What the second level shows. */
  picker: { onSubmit: (text: string) => void; title: string; type: PickerType };
  title: string;
  visible: boolean;
}

/** The form that adds an entry, with a date or time picker as its second level. */
export function AddEntryDrawer({ children, onAddPress, onClose, picker, title, visible }: AddEntryDrawerProps) {
  // The cancel button and the modal's own close request both end in onClose, so the caller has one
  // place to hide the drawer.
  const { claimForm, onlineSupplementalClaim } = useClaimsContextOnly().content;
  const buttons = [
    { onPress: onAddPress, testID: 'claims.addEntry.add', title: onlineSupplementalClaim.addEntry },
    { inverted: true, onPress: onClose, title: claimForm.cancel },
  ];
  return (
    <LevelTwoModal
      levels={[
        { buttons, render: () => children, title },
        {
          render: () => <Picker isTwoLevelDrawer onSubmit={picker.onSubmit} type={picker.type} />,
          title: picker.title,
        },
      ]}
      onRequestClose={onClose}
      visible={visible}
    />
  );
}

/** A field of that form which opens the second level. */
export function EntryPickerField<T extends FieldValues>({
  onOpen,
  ...props
}: FormPickerProps<T> & { onOpen?: () => void }) {
  // Reads the modal's context, so the field belongs among the children of AddEntryDrawer.
  const { changeLevel } = useLevelTwoModalContext();

  function open() {
    // The caller hears first which field was pressed, so the picker's title, type and target are
    // chosen before level 1, the second one, is requested.
    onOpen?.();
    changeLevel(1);
  }

  return <FormPickerField {...props} onOpen={open} />;
}
