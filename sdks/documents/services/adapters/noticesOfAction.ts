/*
 * Turns the notices of the Tolva back end into the app's type, translating the texts for document
 * type and source into enum values.
 */
import { readDay } from '@core/format';
import { Documents } from '@core/models';
import { AbstractAdapter } from '@core/service';
import { asEnumOrUndefined, keysOf } from '@core/utils';

import type { MemberNotice } from '../types';
import { DocumentTypeDTO, type MemberNoticeDTO } from '../wire';

// The two enums have the same members, and differ only in their texts.
const noticeTypes = new Map<string, Documents.NoticeType>(
  keysOf(DocumentTypeDTO).map((member) => [DocumentTypeDTO[member], Documents.NoticeType[member]]),
);

/**
 * The match is exact, so "OnDemand" is recognised and "ONDEMAND" gives undefined.
 */
const mapSourceToRepository = asEnumOrUndefined(Documents.Repository);

export class TolvaNoticesOfActionAdapter extends AbstractAdapter {
  /**
   * An unknown document type isn't in the map and leaves `type` undefined, without dropping the
   * notice.
   */
  transformResponse(notices: MemberNoticeDTO[]): MemberNotice[] {
    return notices.map(({ date, documentType, id, referenceNumber, serviceProvider, source }) => ({
      date: readDay(date),
      id,
      referenceNumber,
      serviceProvider,
      source: mapSourceToRepository(source),
      type: noticeTypes.get(documentType),
    }));
  }
}
