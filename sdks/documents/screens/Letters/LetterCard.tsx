import { usePdfDownload } from '@core/files';
import { formatDate, formatLabel } from '@core/format';
import { DetailRow } from '@ui';

import { DocumentCard } from '../../components/DocumentCard';
import { PdfLink } from '../../components/PdfLink';
import { DOCUMENTS_TAGS } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';
import type { ListedLetter } from './useLetters';

interface LetterCardProps {
  isNew: boolean;
  letter: ListedLetter;
  onDownloadError: () => void;
  onOpened: (letter: ListedLetter) => void;
}

export function LetterCard({ isNew, letter, onDownloadError, onOpened }: LetterCardProps) {
  const { content, documentsService, metrics } = useDocumentsContext('letters');
  const { download, isDownloading } = usePdfDownload(onDownloadError);
  const type = content.letterTypes[letter.letterType] ?? letter.letterType;
  const subject = letter.letterSubType || type;

  async function onViewPress() {
    metrics.trackAction(DOCUMENTS_TAGS.ACTIONS.DOCUMENT_PDF_LINK);
    const load = () => documentsService.getDocument(letter.downloadToken);
    if (await download({ fileName: subject, load, successMessage: content.downloadCompleteNotification }))
      onOpened(letter);
  }

  const link = (
    <PdfLink
      accessibilityLabel={formatLabel(content.viewLetterAccessibilityLabel, { subject })}
      label={content.viewLetter}
      loading={isDownloading}
      onPress={() => void onViewPress()}
    />
  );

  return (
    <DocumentCard actions={link} badge={isNew ? content.new : undefined} testID="documents.letter" title={subject}>
      <DetailRow label={content.date} value={formatDate(letter.letterDate)} />
      <DetailRow label={content.received} value={formatDate(letter.companyReceiptDate)} />
      <DetailRow label={content.type} value={type} />
      <DetailRow label={content.claim} value={letter.claimId} />
      <DetailRow label={content.member} value={letter.mbrFullName} />
      <DetailRow label={content.plan} value={letter.product} />
    </DocumentCard>
  );
}
