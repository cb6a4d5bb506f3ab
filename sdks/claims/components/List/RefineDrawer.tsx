/*
 * Connects the draft kept by `useRefineDrawer` to the shared drawer and its filter controls.
 * Changes in the groups and the reset button touch only the draft, and the apply button hands it
 * to `onApply`. The parent owns `visible`, so the drawer stays open until its callbacks turn that
 * false.
 */
import { Drawer, SortFilter } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { type RefineOptions, useRefineDrawer } from './useRefineDrawer';

interface RefineDrawerProps<T> extends RefineOptions<T> {
  title: string;
  visible: boolean;
}

export function RefineDrawer<T>({ title, visible, ...options }: RefineDrawerProps<T>) {
  const { refineClaimsPage: texts, sortFilter } = useClaimsContextOnly().content;
  const { groups, onApplyPress, onClose, onResetPress } = useRefineDrawer(options);
  const buttons = [
    { onPress: onApplyPress, testID: 'claims.refine.button.applySelections', title: texts.applySelection },
    {
      accessibilityLabel: `${texts.resetSelection} ${texts.last24Months}`,
      inverted: true,
      onPress: onResetPress,
      testID: 'claims.refine.button.resetSelections',
      title: texts.resetSelection,
    },
  ];

  return (
    <Drawer buttons={buttons} onRequestClose={onClose} title={title} visible={visible}>
      <SortFilter {...groups} doneText={sortFilter.doneButton} filterTitle={texts.filterBy} />
    </Drawer>
  );
}
