import { View } from 'react-native';

import { capitalize, formatDate, formatLabel, getFullName, titleCaseFormat } from '@core/format';
import { Claims } from '@core/models';
import { Accordion, Card, PdfLink, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { ClaimStatus, StatusLabel } from '../../components/ClaimStatus';
import type { Claim, OnlineSubmittedClaim } from '../../contract';
import { ClaimNote } from './ClaimNote';
import { useClaimPdf } from './useClaimPdf';

const Type = Claims.SubmittedClaimType;
const TYPE_TEXTS = {
  [Type.MEDICAL]: 'medicalClaim',
  [Type.SPECIALTY_RX]: 'specialtyDrugClaim',
  [Type.SUPPLEMENTAL]: 'supplementalBenefitClaim',
  [Type.SUPPLEMENTAL_HEALTH_SCREENING]: 'healthScreeningBenefit',
} as const;

interface SubmittedClaimCardProps {
  /** What the submission has become, once that is known. */
  processed?: Claim;
  setHasDownloadError: (hasError: boolean) => void;
  submission: OnlineSubmittedClaim;
}

export function SubmittedClaimCard({ processed, setHasDownloadError, submission }: SubmittedClaimCardProps) {
  const { content, styles } = useClaimsContext('viewOnlineClaims');
  const { downloadPdf, isPdfLoading } = useClaimPdf(setHasDownloadError);
  const { attachment, claimReport, claimType, dateOfService, grendalIndicator, person, submissionId } = submission;
  const date = formatDate(submission.submitDate) || content.memberSubmittedClaimsNotAvailable;
  const [latest, ...earlier] = claimReport.filter(
    (entry) => grendalIndicator || entry.statusDescription || entry.claimId,
  );

  return (
    <Card styles={{ container: styles.card }} testID="claims.viewOnlineClaims.claim">
      {processed && <ClaimStatus claim={processed} />}
      {!processed && !latest && <StatusLabel status={Claims.ClaimStatus.PENDING} text={content.received} />}
      <Text h4 role="heading">
        {titleCaseFormat(getFullName(person))}
      </Text>
      <View>
        <Text bodySmall>
          {formatLabel(content.claimType, { claimTypeContent: content[TYPE_TEXTS[claimType] ?? 'medicalClaim'] })}
        </Text>
        {dateOfService ? <Text bodySmall>{capitalize(content.dateOfService) + dateOfService}</Text> : null}
        <Text bodySmall style={styles.submittedText}>
          {content.submittedOn + date}
        </Text>
        <Text bodySmall style={styles.submittedText}>{`${content.submissionId}: ${submissionId}`}</Text>
      </View>
      {latest && (
        <View style={styles.latestNote}>
          <ClaimNote entry={latest} isGrendal={grendalIndicator} />
        </View>
      )}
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
      {earlier.length > 0 && (
        <Accordion label={content.claimNote} styles={{ container: styles.accordion }}>
          {earlier.map((entry, index) => (
            <ClaimNote key={entry.claimId ?? index} entry={entry} isGrendal={grendalIndicator} />
          ))}
        </Accordion>
      )}
    </Card>
  );
}
