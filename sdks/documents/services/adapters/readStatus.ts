/*
 * Converts read status in both directions: unread counts coming in as text, and the request that
 * marks a letter as read going out.
 */
import { Documents } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { UnreadDocumentCounts, UpdateNotificationRequest } from '../types';
import type { UnreadDocumentCountResponse, UpdateNotificationBody } from '../wire';

export class CommercialUnreadDocumentsCountAdapter extends AbstractAdapter {
  /**
   * `parseInt` skips leading space and stops at the first character that isn't a digit, so " 12+"
   * gives 12 and "n/a" gives NaN.
   */
  transformResponse({ metadataInfo }: UnreadDocumentCountResponse): UnreadDocumentCounts {
    return {
      [Documents.NotificationCategory.BILLING]: Number.parseInt(metadataInfo.BILLING, 10),
      [Documents.NotificationCategory.GENERAL]: Number.parseInt(metadataInfo.GENERAL, 10),
      [Documents.NotificationCategory.GRIEVANCE_APPEAL]: Number.parseInt(metadataInfo.GRIEVANCE_APPEAL, 10),
    };
  }
}

export class CommercialUpdateNotificationAdapter extends AbstractAdapter {
  /**
   * Only names change here: `uuid` becomes `UUID`, and `category` becomes `notificationsCategory`.
   */
  transformRequest({ category, contractUid, selectedMbrUid, uuid }: UpdateNotificationRequest): UpdateNotificationBody {
    return { UUID: uuid, contractUid, notificationsCategory: category, selectedMbrUid };
  }
}
