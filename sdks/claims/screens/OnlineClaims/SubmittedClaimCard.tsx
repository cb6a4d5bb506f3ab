/*
 * Draws one submitted claim as a card, with its PDF link and the notes from its report. The
 * fallbacks for a missing date or an unlisted claim type are settled here, and parts without data
 * are left out or replaced by a text. The download itself is left to useClaimPdf.
 */
import { capitalize, formatDate, formatLabel, getFullName, titleCaseFormat } from '@core/format';
import { Claims } from '@core/models';
import { Accordion, Card, PdfLink, Text } from '@ui';

import { useScopedClaimsContext } from '../../ClaimsContext';
import type { OnlineSubmittedClaim } from '../../contract';
import { ClaimNote } from './ClaimNote';
import { useClaimPdf } from './useClaimPdf';

const Type = Claims.SubmittedClaimType;
/**
 * The values are keys into the `viewOnlineClaims` content, and `as const` keeps them as literal
 * types so that they can index it. The card falls back to `medicalClaim` for a type that is not in
 * this table.
 */
const TYPE_TEXTS = {
  [Type.MEDICAL]: 'medicalClaim',
  [Type.SPECIALTY_RX]: 'specialtyDrugClaim',
  [Type.SUPPLEMENTAL]: 'supplementalBenefitClaim',
  [Type.SUPPLEMENTAL_HEALTH_SCREENING]: 'healthScreeningBenefit',
} as const;

interface SubmittedClaimCardProps {
  claim: OnlineSubmittedClaim;
  setHasDownloadError: (hasError: boolean) => void;
}

export function SubmittedClaimCard({ claim, setHasDownloadError }: SubmittedClaimCardProps) {
  const { content, styles } = useScopedClaimsContext('viewOnlineClaims');
  const { downloadPdf, isPdfLoading } = useClaimPdf(setHasDownloadError);
  const { attachment, claimReport, dateOfService, grendalIndicator, person, submissionId } = claim;
  // When formatting gives an empty result, the not-available text takes its place, both in the
  // visible line and in the spoken label of the PDF link.
  const date = formatDate(claim.submitDate) || content.memberSubmittedClaimsNotAvailable;
  // With `grendalIndicator` set, the whole report is kept. Otherwise an entry needs a description
  // or an id: of two entries, one with just an id and one with neither, the first remains. When
  // none remain, the accordion is not drawn.
  const notes = claimReport.filter((entry) => grendalIndicator || entry.statusDescription || entry.claimId);

  return (
    <Card flat styles={{ container: styles.card }} testID="claims.viewOnlineClaims.claim">
      <Text h4 role="heading">
        {titleCaseFormat(getFullName(person))}
      </Text>
      <Text bodySmall style={styles.submittedText}>
        {content.submittedOn + date}
      </Text>
      <Text bodySmall>
        {formatLabel(content.claimType, { claimTypeContent: content[TYPE_TEXTS[claim.claimType] ?? 'medicalClaim'] })}
      </Text>
      {dateOfService ? <Text bodySmall>{capitalize(content.dateOfService) + dateOfService}</Text> : null}
      <Text bodySmall>{`${content.submissionId}: ${submissionId}`}</Text>
      {attachment ? (
        <PdfLink
          accessibilityLabel={`${content.downloadPdf}. ${formatLabel(content.downloadPdfLabel, { date, firstName: person.firstName })}`}
          label={content.downloadPdf}
          loading={isPdfLoading}
          onPress={() => downloadPdf(attachment, submissionId)}
        />
      ) : (
        <Text bodySmall style={styles.submittedText}>
          {content.documentAvailability}
        </Text>
      )}
      {notes.length > 0 && (
        <Accordion expanded={claim.showClaimReport} label={content.claimNote} styles={{ container: styles.accordion }}>
          {notes.map((entry, index) => (
            <ClaimNote key={entry.claimId ?? index} entry={entry} isGrendal={grendalIndicator} />
          ))}
        </Accordion>
      )}
    </Card>
  );
}
