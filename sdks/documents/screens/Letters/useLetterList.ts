/*
 * Drives a letter list screen: sorts the letters, refines them with filters, groups the result by
 * case and records a letter as read once it is opened. The screen passes in the letters and its
 * analytics tag, so several lists can share this logic.
 */
import { useAnalyticsOnFocus, useRefinedList } from '@core/hooks';
import { getMbrUid } from '@core/models';
import { SortOptions, sortWithDate } from '@core/utils';

import { DocumentsFeatures } from '../../contract';
import { useDocumentsContextOnly } from '../../DocumentsContext';
import { useDownloadError } from '../../hooks/useDownloadError';
import { createLetterFilters } from './letterFilters';
import { findLetterOwner } from './letterOwner';
import type { ListedLetter } from './useLetters';

/** Letters without a case all fall into one section. */
function byCase(letters: ListedLetter[]) {
  // Sections follow the first appearance of their case: letters of cases A, B, A give A with two
  // letters, then B with one.
  const caseIds = new Set(letters.map(({ caseId }) => caseId));
  return [...caseIds].map((caseId) => ({ caseId, letters: letters.filter((letter) => letter.caseId === caseId) }));
}

export function useLetterList(letters: ListedLetter[], tag: string) {
  const { benefitsService, content, documentsService, features, logger, state, styles } = useDocumentsContextOnly();
  const downloadError = useDownloadError();
  useAnalyticsOnFocus({ tag });

  const newestFirst = sortWithDate([...letters], ({ letterDate }) => letterDate, SortOptions.DESCENDING);
  // The filters are built from all letters, not the refined ones, so their choices do not shrink
  // while a filter is on.
  const list = useRefinedList(newestFirst, { filters: createLetterFilters(newestFirst, content) });

  // With the status feature off no letter is new, and so none is reported as read either.
  const isNew = ({ isRead }: ListedLetter) =>
    features.isEnabled(DocumentsFeatures.NOTIFICATION_LETTER_STATUS) && !isRead;

  // The coverage periods must be loaded first, because the owner of the letter is looked up in
  // them.
  async function markAsRead(letter: ListedLetter) {
    const { coveragePeriods } = await benefitsService.getAllCoveragePeriods();
    // These defaults fill in whatever the lookup leaves undefined: the letter's own contract ID,
    // and the member of the current context.
    const { contractUid = letter.contractId, selectedMbrUid = getMbrUid(state.memberContext) } = findLetterOwner(
      letter,
      coveragePeriods,
    );
    const { category, uuid } = letter;
    await documentsService.updateNotification({ category, contractUid, selectedMbrUid, uuid });
  }

  function onLetterOpened(letter: ListedLetter) {
    // A representative who looks at the account must not read the member's letters for them.
    if (!isNew(letter) || state.memberContext.emulation) return;
    // The update is not awaited, so a failure is only logged and does not disturb the opened
    // letter.
    markAsRead(letter).catch((error: unknown) => logger.warn('Failed to mark a letter as read', { error }));
  }

  return {
    content: content.letters,
    downloadError,
    filterTexts: content.notificationsFilter,
    isNew,
    list,
    onLetterOpened,
    sections: byCase(list.items),
    styles: styles.letters,
  };
}
