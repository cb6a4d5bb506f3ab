/*
 * Prepares one letter card: its texts, its download state and the press that fetches the PDF. A
 * press is tracked first, then downloaded, and the caller hears of the opened letter only after
 * success.
 */
import { usePdfDownload } from '@core/files';

import { DOCUMENTS_TAGS } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';
import type { ListedLetter } from './useLetters';

export interface LetterCardProps {
  isNew: boolean;
  letter: ListedLetter;
  onDownloadError: () => void;
  onOpened: (letter: ListedLetter) => void;
}

export function useLetterCard({ letter, onDownloadError, onOpened }: LetterCardProps) {
  const { content, documentsService, metrics } = useDocumentsContext('letters');
  const { download, isDownloading } = usePdfDownload(onDownloadError);
  const type = content.letterTypes[letter.letterType] ?? letter.letterType;
  // An empty subtype also falls back to the type, which a nullish check would not do.
  const subject = letter.letterSubType || type;

  async function onViewPress() {
    metrics.trackAction(DOCUMENTS_TAGS.ACTIONS.DOCUMENT_PDF_LINK);
    const load = () => documentsService.getDocument(letter.downloadToken);
    // A falsy result skips onOpened, so a failed download does not count as opened.
    if (await download({ fileName: subject, load, successMessage: content.downloadCompleteNotification }))
      onOpened(letter);
  }

  return { content, isDownloading, onViewPress: () => void onViewPress(), subject, type };
}
