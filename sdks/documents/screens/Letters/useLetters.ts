/*
 * Loads the letters of each category and brings them into one shape for the lists. General,
 * billing and claims letters share one flagged call that takes the category, while case letters
 * come from a separate service method and are flattened out of their cases. Each result is stamped
 * with its category, which is needed later to mark the letter as read.
 */
import { Documents } from '@core/models';
import { useAsyncResource, useAsyncResourceWhen } from '@core/sdk';

import { DocumentsFeatures as Flag, type GrievanceAppealLetter, type NotificationLetter } from '../../contract';
import { useDocumentsContextOnly } from '../../DocumentsContext';

const { LetterType, NotificationCategory: Category } = Documents;

/** A letter of any category, as the lists show it. */
export interface ListedLetter extends NotificationLetter, GrievanceAppealLetter {
  /**
   * Set only on letters that came out of a case; the other loaders leave it undefined.
   */
  caseId?: string;
  category: Documents.NotificationCategory;
}

/** The general letters that a member sees only with a flag. */
const flagOfType: Partial<Record<string, Flag>> = {
  [LetterType.ADDITIONAL_INSURANCE_POLICIES]: Flag.ADDITIONAL_INSURANCE_POLICIES,
  [LetterType.BIRTHDAY]: Flag.BIRTHDAY,
  [LetterType.PLAN_NETWORK_CHANGES]: Flag.PLAN_NETWORK_CHANGES,
};

/** Starts the call and gives its reader, so that two categories can load side by side. */
function useCategory(category: Documents.NotificationCategory, flag: Flag): () => ListedLetter[] {
  const { documentsService, features } = useDocumentsContextOnly();
  const [read] = useAsyncResourceWhen(features.isEnabled(flag), documentsService.getGeneralNotifications, category);
  // No result, as may happen with the flag off, becomes an empty list.
  return () => (read() ?? []).map((letter) => ({ ...letter, category }));
}

export function useGeneralLetters() {
  const { features } = useDocumentsContextOnly();
  const sent = useCategory(Category.GENERAL, Flag.GENERAL_NOTIFICATIONS)();
  // A type that is not in the map has no flag and passes.
  const letters = sent.filter(({ letterType }) => {
    const flag = flagOfType[letterType];
    return !flag || features.isEnabled(flag);
  });
  // This counts the letters before the type flags apply: one birthday letter with its flag off
  // gives an empty list, yet noDocumentsFound is false.
  return { letters, noDocumentsFound: sent.length === 0 };
}

export function useBillingLetters(): ListedLetter[] {
  return useCategory(Category.BILLING, Flag.BILLING_LETTERS)();
}

export function useClaimsLetters(): ListedLetter[] {
  // Both calls are set up before either reader runs; reading the first one here could hold back
  // the second.
  const readClaims = useCategory(Category.COMMERCIAL_OPERATIONAL_LETTERS, Flag.CLAIMS_NOTIFICATIONS);
  const readDenials = useCategory(Category.DENIED_CLAIMS, Flag.DENIED_CLAIMS_NOTIFICATIONS);
  return [...readClaims(), ...readDenials()];
}

export function useCaseLetters(): ListedLetter[] {
  const { documentsService } = useDocumentsContextOnly();
  const [readCases] = useAsyncResource(documentsService.getGrievanceAppealNotifications);
  // A case with three documents yields three letters with the same caseId, which the list later
  // uses to group them.
  return readCases().flatMap(({ caseId, documents }) =>
    documents.map((letter) => ({ ...letter, caseId, category: Category.GRIEVANCE_APPEAL })),
  );
}
