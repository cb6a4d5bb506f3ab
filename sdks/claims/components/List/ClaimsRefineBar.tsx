/*
 * Fits the shared refine bar to claims by filling in its texts, style and test ids, while the
 * list, tags and title pass straight through. The caller's test ids are spread last, so they win
 * over the defaults for apply and reset. The spoken reset label also names the 24-month period.
 */
import type { ComponentProps } from 'react';

import { RefineBar } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';

type RefineBarProps<T> = ComponentProps<typeof RefineBar<T>>;

/** The search by claim number above a list of claims or statements, and its refine drawer. */
export function ClaimsRefineBar<T>({
  testIDs,
  ...props
}: Pick<RefineBarProps<T>, 'list' | 'tags' | 'testIDs' | 'title'>) {
  const { content, styles } = useClaimsContextOnly();
  const texts = content.refineClaimsPage;
  return (
    <RefineBar
      {...props}
      content={{
        apply: texts.applySelection,
        filterBy: texts.filterBy,
        reset: texts.resetSelection,
        resetAccessibilityLabel: `${texts.resetSelection} ${texts.last24Months}`,
        selectDone: content.sortFilter.doneButton,
      }}
      searchPlaceholder={content.refineBar.searchPlaceholder}
      style={styles.refineBar.container}
      testIDs={{
        apply: 'claims.refine.button.applySelections',
        reset: 'claims.refine.button.resetSelections',
        ...testIDs,
      }}
    />
  );
}
