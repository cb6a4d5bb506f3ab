/*
 * Renders one statement of the list: its date, the link to its PDF, the patient, the service dates
 * and a row for each claim. State and actions come from `useEobDetails`, so the components here
 * only choose what to show. Pressing a claim number goes through `onClaimPress` to the claim's
 * details, while the PDF link either downloads directly or, for a monthly statement, opens the
 * drawer first.
 */
import { View } from 'react-native';

import { formatCurrency, formatDate, formatLabel } from '@core/format';
import { Accordion, DetailRow, InlineAlert, Link, PdfLink, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { hideIfSensitive } from '../../components/claimFacts';
import { MonthlyEobDownload } from '../../components/Eob/MonthlyEobDownload';
import type { Eob, EobClaim } from '../../contract';
import { useEobDetails } from './useEobDetails';

const FIELD_ID = 'claims.eobSummary.field';

function EobClaimRow({ claim, onPress }: { claim: EobClaim; onPress: (claimNumber: string) => void }) {
  const { content, styles } = useClaimsContextOnly();
  const { amount, id, serviceProvider } = claim;
  // `||` rather than `??` lets an empty professional name fall back to the organization's name.
  const provider = hideIfSensitive(
    serviceProvider.professionalName || serviceProvider.organizationName,
    content.refineClaimsPage.patientViewOnly,
  );
  // An amount of 0 is still formatted, as only undefined counts as no amount. An empty `id` leaves
  // out the link, since there would be no claim number to open.
  return (
    <View style={styles.eobDetails.fields}>
      <DetailRow label={content.claimDetails.provider} testID={`${FIELD_ID}.provider`} value={provider} />
      <DetailRow
        label={content.claimDetails.whatYouPay}
        testID={`${FIELD_ID}.amount`}
        value={amount === undefined ? undefined : formatCurrency(amount)}
      />
      {id ? (
        <Link
          label={formatLabel(content.claimsSummaryPage.claimNumber, { claimId: id })}
          onPress={() => onPress(id)}
          small
        />
      ) : null}
    </View>
  );
}

/** One statement: whom and which claims it covers, and its PDF. */
export function EobDetails({ eob, isMonthly }: { eob: Eob; isMonthly: boolean }) {
  const details = useEobDetails(eob, isMonthly);
  const { content, styles, viewLabel } = details;
  const date = formatDate(eob.date);
  // Claims without an ID use their position as key, so that several of them in one statement don't
  // share an empty key.
  const claims = eob.claims.map((claim, index) => (
    <EobClaimRow key={claim.id || index} claim={claim} onPress={details.onClaimPress} />
  ));

  // Two or more claims fold into an accordion labelled with their count; a single one is shown
  // openly, and an empty array renders nothing. The drawer is driven by its `eob` prop, which is
  // set only while `isDrawerOpen` is true.
  return (
    <View style={styles.rowContainer} testID="claims.eobSummary.eob">
      <View style={styles.statementContainer}>
        <Text h4>{date}</Text>
        <PdfLink
          accessibilityLabel={`${viewLabel}, ${date}`}
          label={viewLabel}
          loading={details.isLoading}
          onPress={details.onViewPress}
        />
      </View>
      {details.hasFailed && <InlineAlert type="error">{content.downloadError}</InlineAlert>}
      <DetailRow label={content.patient} testID={`${FIELD_ID}.patient`} value={eob.patientName} />
      <DetailRow label={content.serviceDates} testID={`${FIELD_ID}.serviceDates`} value={details.serviceDates} />
      {claims.length > 1 ? (
        <Accordion label={formatLabel(content.claimsInEob, { count: claims.length })} singleLine>
          {claims}
        </Accordion>
      ) : (
        claims
      )}
      {isMonthly && (
        <MonthlyEobDownload
          eob={details.isDrawerOpen ? eob : undefined}
          onClose={details.onDrawerClose}
          onDownload={details.download}
        />
      )}
    </View>
  );
}
