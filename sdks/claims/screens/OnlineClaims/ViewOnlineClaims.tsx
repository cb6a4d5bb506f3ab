/*
 * Lists the submitted claims, split over a medical and a supplemental tab, inside an error
 * boundary. The inner component reads the claims while it renders and sorts them with `tabOf`,
 * which decides the starting tab, the tabs on offer and the cards on show. Without claims an empty
 * state takes the place of all that.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { formatLabelJsx } from '@core/format';
import { AppUrl, Claims } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { ContentRenderer, EmptyState, PhoneLink, Tabs, Text, WidgetErrorBoundary } from '@ui';

import { useClaimsContext, useClaimsContextOnly } from '../../ClaimsContext';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { ClaimTabsType, type OnlineSubmittedClaim } from '../../contract';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { SubmittedClaimCard } from './SubmittedClaimCard';

const { SUPPLEMENTAL, SUPPLEMENTAL_HEALTH_SCREENING } = Claims.SubmittedClaimType;
const { MEDICAL, SUPPLEMENTAL_BENEFIT_CLAIM } = ClaimTabsType;

/**
 * Both supplemental types share one tab, and any other type, specialty drug claims included,
 * counts as medical. Keep this the one place that decides: the tabs and the list must agree, or a
 * claim could belong to a tab that is not offered.
 */
const tabOf = ({ claimType }: OnlineSubmittedClaim) =>
  claimType === SUPPLEMENTAL || claimType === SUPPLEMENTAL_HEALTH_SCREENING ? SUPPLEMENTAL_BENEFIT_CLAIM : MEDICAL;

/**
 * An error boundary catches what its children throw, not what the component that renders it
 * throws. That is why the claims are read in a child, and why this level needs nothing but the
 * boundary's own texts.
 */
export function ViewOnlineClaims() {
  const { getClaimsServerError, retry, somethingWentWrong } = useClaimsContextOnly().content.viewOnlineClaims;
  return (
    <WidgetErrorBoundary body={getClaimsServerError} buttonLabel={retry} title={somethingWentWrong}>
      <SubmittedClaims />
    </WidgetErrorBoundary>
  );
}

function SubmittedClaims() {
  const { claimsService, content: texts, navigationHandler, styles } = useClaimsContext();
  const { toSubmissionLanding } = useSubmissionNavigation();
  const [readClaims] = useAsyncResource(claimsService.onlineSubmittedClaims);
  // The starting tab below is worked out from these claims on the first render; a later change to
  // the list does not move the member to another tab.
  const { claims } = readClaims();
  // The newest submission comes first, and is the one that a member who has just sent it looks for.
  const [tab, setTab] = useState(claims[0] ? tabOf(claims[0]) : MEDICAL);
  const [hasDownloadError, setHasDownloadError] = useState(false);

  const content = texts.viewOnlineClaims;
  // Tabs without claims are dropped. Two medical claims and a supplemental one give two tabs;
  // medical claims alone give one, and then no tab bar is drawn. Medical has to stay first,
  // because `initialTab` counts it as 0 and the supplemental tab as 1.
  const tabs = [
    { label: content.medicalTab, value: MEDICAL },
    { label: content.supplementalTab, value: SUPPLEMENTAL_BENEFIT_CLAIM },
  ].filter(({ value }) => claims.some((claim) => tabOf(claim) === value));
  const error = {
    body: content.getClaimPdfServerError,
    onDismiss: () => setHasDownloadError(false),
    title: content.somethingWentWrong,
  };

  // The submit button depends on whether the app can link to the submission page, not on the
  // claims, so it can stand below the empty state too.
  return (
    <SubmissionStep
      buttons={[
        navigationHandler.canLinkTo(AppUrl.SUBMIT_CLAIMS) && {
          onPress: toSubmissionLanding,
          title: content.submitClaimButton,
        },
      ]}
      error={hasDownloadError && error}
    >
      {claims.length === 0 ? (
        <EmptyState title={content.noRecentSubmissions} />
      ) : (
        <View style={styles.viewOnlineClaims.container}>
          <ContentRenderer
            content={content.claimsHistoryDescription}
            noScrollView
            styles={{ container: styles.submissionStep.flush }}
          />
          {tabs.length > 1 && (
            <Tabs initialTab={tab === MEDICAL ? 0 : 1} inline onTabChange={({ value }) => setTab(value)} tabs={tabs} />
          )}
          {tab === SUPPLEMENTAL_BENEFIT_CLAIM && (
            <Text bodySmall>
              {formatLabelJsx(content.statusText, {
                phoneNumber: <PhoneLink displayNumber={content.phoneNumber} phoneNumber={content.phoneNumber} />,
              })}
            </Text>
          )}
          {claims
            .filter((claim) => tabOf(claim) === tab)
            .map((claim) => (
              <SubmittedClaimCard
                key={claim.submissionId}
                claim={claim}
                onDownloadError={() => setHasDownloadError(true)}
              />
            ))}
          <Text caption style={styles.submissionStep.note}>
            {content.description}
          </Text>
        </View>
      )}
    </SubmissionStep>
  );
}
