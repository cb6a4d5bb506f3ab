/*
 * Supplies a notice card with its four rows, its texts and the download of the notice. Each row
 * joins a tooltip text with a value and reports when the tooltip opens or closes. The download
 * reports its failures through the callback from the props.
 */
import { usePdfDownload } from '@core/files';
import { formatDate } from '@core/format';
import { Documents } from '@core/models';

import { DOCUMENTS_TAGS, type MemberNotice } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';

const { ACTIONS } = DOCUMENTS_TAGS;

/**
 * These names are spliced into the tracking keys below, so each needs a matching open and close
 * entry in ACTIONS.
 */
type Field = 'NOTICE_DATE' | 'NOTICE_TYPE' | 'REFERENCE_NUMBER' | 'SERVICE_PROVIDER';

export interface NoticesCardProps {
  notice: MemberNotice;
  onDownloadFileError: () => void;
}

// The reports count this card's presses as screen views, so they go out as states.
export function useNoticesCard({ notice, onDownloadFileError }: NoticesCardProps) {
  const { content, documentsService, metrics, styles } = useDocumentsContext('noticesCard');
  const { download, isDownloading } = usePdfDownload(onDownloadFileError);

  const row = (field: Field, tooltip: { body: string; title: string }, value: string) => ({
    ...tooltip,
    // Opening the date tooltip, for example, reads NOTICES_OF_ACTION_NOTICE_DATE_TOOL_TIP_OPEN.
    onToggle: (open: boolean) =>
      metrics.trackState(ACTIONS[`NOTICES_OF_ACTION_${field}_TOOL_TIP_${open ? 'OPEN' : 'CLOSE'}`]),
    value,
  });

  function onViewNoticePress() {
    metrics.trackState(ACTIONS.NOTICES_OF_ACTION_VIEW_NOTICE_LINK);
    void download({
      fileName: content.downloadedFileName,
      // The attachment is found by the notice's ID together with its source, so both must be sent.
      load: () => documentsService.getMemberNoticeAttachment({ fileIdentifier: notice.id, source: notice.source }),
      successMessage: content.downloadCompleteNotification,
    });
  }

  // The order here is the order on the card. A notice without a type gets the text for OTHER.
  const rows = [
    row('NOTICE_TYPE', content.noticeType, content.noticeTypes[notice.type ?? Documents.NoticeType.OTHER]),
    row('NOTICE_DATE', content.noticeDate, formatDate(notice.date)),
    row('REFERENCE_NUMBER', content.referenceNumber, notice.referenceNumber),
    row('SERVICE_PROVIDER', content.serviceProvider, notice.serviceProvider),
  ];
  return { content, isDownloading, onViewNoticePress, rows, styles };
}
