/*
 * Shows one claim, found by its number. ClaimsHistorySummary sets up the loading and error states,
 * Details fetches the claim within them and picks the sections, and Costs draws the money part of
 * a claim that is not pending. The fetched detail is handed down as a prop, so the sections work
 * from one result. Feature flags decide on some sections, the status and the kind of claim on
 * others.
 */
import { Alert, DefaultLoadingFallback, HorizontalCard, QueryBoundary, TermsDialog } from '@microapps/ui';
import { type ClaimSummaryDetail, ClaimStatus, Feature } from '@models/lib/claims';
import { useSuspenseQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { isPharmacyClaim, replacePatientViewOnly } from '../claim/claimRecord';
import type { ServiceCode } from '../costs/columns';
import { CostBreakdownSection } from '../costs/CostBreakdownSection';
import { WhatYouPayCalculation } from '../costs/WhatYouPayCalculation';
import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { PharmacyCostBreakdown } from '../pharmacy/PharmacyCostBreakdown';
import { PrescriptionDetails } from '../pharmacy/PrescriptionDetails';
import { claimsRpc } from '../rpc';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { ClaimEobDetails } from './ClaimEobDetails';
import { ClaimInfoFeedback } from './ClaimInfoFeedback';
import { ClaimLinks } from './ClaimLinks';
import { ClaimStatusSection } from './ClaimStatusSection';
import { ClaimTimeline } from './ClaimTimeline';
import { PrintButton } from './PrintButton';

interface DetailProps {
  summaryDetail: ClaimSummaryDetail;
}

function Costs({ summaryDetail }: DetailProps) {
  const { content, features, isMobile, styles, testId } = useClaimsMicroappContext('claimsHistorySummary');
  const formatPrice = useFormatCurrencySafe();
  // The codes of the pressed service and the index of the one that was pressed, kept in one state
  // so that the index can't outlive its list. Undefined means that the dialog is closed.
  const [codes, setCodes] = useState<{ items: readonly ServiceCode[]; selected: number }>();
  const { claim, pharmacyDetails } = summaryDetail;

  // Built once and placed in one of the two layouts below, so both show the same breakdown.
  const costs = isPharmacyClaim(claim) ? (
    <>
      <PrescriptionDetails pharmacyDetails={pharmacyDetails} />
      <PharmacyCostBreakdown summaryDetail={summaryDetail} />
    </>
  ) : (
    <>
      <CostBreakdownSection
        claim={claim}
        formatPrice={formatPrice}
        onCodePress={(items, selected) => setCodes({ items, selected })}
        summaryDetail={summaryDetail}
      />
      {features.has(Feature.DETAILS_CALCULATE_PAYMENT) && (
        <WhatYouPayCalculation financialSummary={claim.financialSummary} formatPrice={formatPrice} />
      )}
    </>
  );
  // On mobile the costs stand alone, without the print button. The dialog stays mounted and gets
  // an empty list while it is closed. With two codes and a selected index of 1, the second is the
  // highlighted term.
  return (
    <>
      {isMobile ? (
        costs
      ) : (
        <View style={styles.costs}>
          {costs}
          <PrintButton summaryDetail={summaryDetail} />
        </View>
      )}
      <TermsDialog
        content={{ closeButton: content.close, title: content.codesTitle }}
        highlightTermName={codes?.items[codes.selected]?.code}
        onDismiss={() => setCodes(undefined)}
        terms={(codes?.items ?? []).map(({ code = '', display, text }) => ({
          description: replacePatientViewOnly(display ?? text ?? '', content.patientViewOnly),
          name: code,
        }))}
        testID={testId`codes`}
        visible={codes !== undefined}
      />
    </>
  );
}

function PendingCard() {
  const { content, features, testId } = useClaimsMicroappContext('claimsHistorySummary');
  // Without the flag a pending claim gets neither this explanation nor any costs, since Details
  // draws this card in place of both.
  if (!features.has(Feature.DETAILS_PENDING_STATUS)) return null;
  return (
    <HorizontalCard testID={testId`pending`} variant="outlined">
      <HorizontalCard.Content
        icon="pending"
        subtitle={content.claimStatusDescriptions[ClaimStatus.Pending]}
        title={content.pendingMean}
      />
    </HorizontalCard>
  );
}

function Details({ claimNumber }: { claimNumber: string }) {
  const { features } = useClaimsMicroappContext('claimsHistorySummary');
  const { detail } = claimsRpc.useProcedures().claims.v1;
  // Suspends while the claim loads and throws if it can't be had, so this component has to stay
  // inside a QueryBoundary. Below this line the data is there.
  const { data: summaryDetail } = useSuspenseQuery(detail.queryOptions({ claimId: claimNumber }));
  const { claim } = summaryDetail;
  // Swaps the status text and the costs for one card and holds back the feedback section too. The
  // timeline, the document details and the links are rendered either way.
  const isPending = claim.status.code === ClaimStatus.Pending;
  return (
    <>
      <ClaimTimeline claim={claim} />
      {isPending ? (
        <PendingCard />
      ) : (
        <>
          {features.has(Feature.DETAILS_CLAIM_STATUS) && <ClaimStatusSection claim={claim} />}
          <Costs summaryDetail={summaryDetail} />
        </>
      )}
      <ClaimEobDetails claim={claim} />
      {features.has(Feature.DETAILS_MORE_INFORMATION) && !isPending && (
        <ClaimInfoFeedback summaryDetail={summaryDetail} />
      )}
      <ClaimLinks summaryDetail={summaryDetail} />
    </>
  );
}

/** An open claim. */
export function ClaimsHistorySummary({ claimNumber }: { claimNumber: string }) {
  // The query is left to Details, because a component can't be caught by a boundary that it
  // renders itself.
  const { content, styles, testId } = useClaimsMicroappContext('claimsHistorySummary');
  return (
    <View style={styles.container} testID={testId`container`}>
      <QueryBoundary
        errorFallback={(_error, retry) => (
          <Alert onRetry={retry} testID={testId`error`} type="error">
            {content.loadError}
          </Alert>
        )}
        fallback={<DefaultLoadingFallback />}
      >
        <Details claimNumber={claimNumber} />
      </QueryBoundary>
    </View>
  );
}
