import { View } from 'react-native';

import { formatLabelJsx } from '@core/format';
import { ContentRenderer, EmptyState, LongList, PhoneLink, Tabs, Text, WidgetErrorBoundary } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { SubmittedClaimCard } from './SubmittedClaimCard';
import { useViewOnlineClaims } from './useViewOnlineClaims';

export function ViewOnlineClaims() {
  const { getClaimsServerError, retry, somethingWentWrong } = useClaimsContextOnly().content.viewOnlineClaims;
  return (
    <WidgetErrorBoundary body={getClaimsServerError} buttonLabel={retry} title={somethingWentWrong}>
      <SubmittedClaims />
    </WidgetErrorBoundary>
  );
}

function SubmittedClaims() {
  const { styles } = useClaimsContextOnly();
  const {
    claims,
    content,
    error,
    findProcessed,
    isSupplemental,
    newestId,
    onSubmitClaimPress,
    setHasDownloadError,
    setTab,
    tabs,
  } = useViewOnlineClaims();

  return (
    <SubmissionStep
      buttons={[onSubmitClaimPress && { onPress: onSubmitClaimPress, title: content.submitClaimButton }]}
      error={error}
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
            <Tabs
              key={newestId}
              initialTab={isSupplemental ? 1 : 0}
              inline
              onTabChange={({ value }) => setTab(value)}
              tabs={tabs}
            />
          )}
          {isSupplemental && (
            <Text bodySmall>
              {formatLabelJsx(content.statusText, {
                phoneNumber: <PhoneLink displayNumber={content.phoneNumber} phoneNumber={content.phoneNumber} />,
              })}
            </Text>
          )}
          <LongList
            gap={styles.viewOnlineClaims.container.rowGap}
            items={claims}
            keyOf={({ submissionId }) => submissionId}
            renderItem={(submission) => (
              <SubmittedClaimCard
                processed={findProcessed(submission)}
                setHasDownloadError={setHasDownloadError}
                submission={submission}
              />
            )}
          />
          <Text caption style={styles.submissionStep.note}>
            {content.description}
          </Text>
        </View>
      )}
    </SubmissionStep>
  );
}
