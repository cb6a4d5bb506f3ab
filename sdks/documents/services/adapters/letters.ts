/*
 * Turns the commercial back end's letters and grievance cases into the app's types. Both adapters
 * share one conversion for the common fields and add their own on top: a claim id and a checked
 * type for notifications, a receipt date for the letters of a case.
 */
import { findDay, titleCaseFormat } from '@core/format';
import { Documents } from '@core/models';
import { AbstractAdapter, findList } from '@core/service';

import type { GrievanceAppealCase, Letter, NotificationLetter } from '../types';
import type { GeneralNotificationsResponse, GrievanceAppealResponse, LetterDTO } from '../wire';

const { LetterType, NotificationCategory } = Documents;

const CLAIM_CATEGORIES = [NotificationCategory.COMMERCIAL_OPERATIONAL_LETTERS, NotificationCategory.DENIED_CLAIMS];
/**
 * Typed as plain strings so that `includes` accepts whatever type text the back end sends.
 */
const CLAIM_LETTER_TYPES: string[] = [LetterType.CLAIMS, LetterType.DENIED_CLAIMS];

function toLetter(letter: LetterDTO): Letter {
  return {
    contractId: letter.hcid,
    downloadToken: letter.downloadToken,
    id: letter.id,
    isRead: letter.isRead,
    letterDate: findDay(letter.letterDate),
    letterSubType: titleCaseFormat(letter.letterSubType),
    letterType: letter.letterType,
    mbrFullName: letter.mbrFullName,
    product: letter.product,
    uuid: letter.uuid,
  };
}

export class CommercialGeneralNotificationsAdapter extends AbstractAdapter {
  transformResponse(
    answer: GeneralNotificationsResponse,
    category: Documents.NotificationCategory,
  ): NotificationLetter[] {
    // The fields after the spread replace those from `toLetter`, so they must stay below it. An
    // empty claim id becomes undefined.
    return findList(answer, 'data').map((letter) => ({
      ...toLetter(letter),
      claimId: letter.claimId || undefined,
      letterType: this.mapLetterType(letter.letterType, category),
    }));
  }

  /**
   * Outside the two claim categories an unknown type passes through unchanged. Within them it
   * throws, and as this happens inside the `map`, one such letter fails the whole list.
   */
  private mapLetterType(letterType: string, category: Documents.NotificationCategory): string {
    if (CLAIM_CATEGORIES.includes(category) && !CLAIM_LETTER_TYPES.includes(letterType)) {
      throw new Error(`Unknown LetterTypeDTO: ${letterType}`);
    }
    return letterType;
  }
}

export class CommercialGrievanceAppealNotificationsAdapter extends AbstractAdapter {
  transformResponse(answer: GrievanceAppealResponse): GrievanceAppealCase[] {
    return findList(answer, 'data').map(({ caseId, documents }) => ({
      caseId,
      documents: documents.map((letter) => ({
        ...toLetter(letter),
        companyReceiptDate: findDay(letter.companyReceiptDate),
      })),
    }));
  }
}
