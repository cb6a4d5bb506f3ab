import { formatDate, formatLabel } from '@core/format';
import { DetailRow, PdfLink } from '@ui';

import { DocumentCard } from '../../components/DocumentCard';
import { type LetterCardProps, useLetterCard } from './useLetterCard';

export function LetterCard(props: LetterCardProps) {
  const { content, isDownloading, onViewPress, subject, type } = useLetterCard(props);

  const { isNew, letter } = props;
  const date = formatDate(letter.letterDate);

  const link = (
    <PdfLink
      accessibilityLabel={[formatLabel(content.viewLetterAccessibilityLabel, { subject }), date]
        .filter(Boolean)
        .join(', ')}
      label={content.viewLetter}
      loading={isDownloading}
      onPress={onViewPress}
    />
  );

  return (
    <DocumentCard actions={link} badge={isNew ? content.new : undefined} testID="documents.letter" title={subject}>
      <DetailRow label={content.date} value={date} />
      <DetailRow label={content.received} value={formatDate(letter.companyReceiptDate)} />
      <DetailRow label={content.type} value={type} />
      <DetailRow label={content.claim} value={letter.claimId} />
      <DetailRow label={content.member} value={letter.mbrFullName} />
      <DetailRow label={content.plan} value={letter.product} />
    </DocumentCard>
  );
}
