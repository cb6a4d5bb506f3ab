/*
 * Renders the landing as one section list, with notices above the sections and a help text below
 * them. The hook useClaimsLandingMobile decides which sections, rows and notices there are, and
 * this component only draws them. Each row is a ListItem2 that carries its own press handler, so
 * no navigation happens here. Rows are keyed by title, which is why titles must differ across the
 * list.
 */
import { Alert, Avatar, CardComponent, DefaultLoadingFallback, Text, useStateAnalytics } from '@microapps/ui';
import { SectionList, View } from 'react-native';

import { FinancialSummaryCard } from '../financialSummary/FinancialSummaryCard';
import { useBackButtonAnalytics } from '../layout/useBackButtonAnalytics';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { ListItem2 } from './ListItem2';
import { useClaimsLandingMobile } from './useClaimsLandingMobile';

/**
 * The message comes from the caller, because the landing shows the same text in its footer.
 */
function NoClaimsCard({ message }: { message: string }) {
  const { content, styles, testId } = useClaimsMicroappContext('claimsLandingMobile');
  return (
    <CardComponent mode="outlined" padding="Paddings/Paddings/Cards/16" style={styles.noClaimsCard}>
      <Avatar icon="information-outline" size="md" testID={testId`noClaimsIcon`} />
      <View style={styles.noClaimsText}>
        <Text heading={2} testID={testId`noClaimsTitle`} variant="titleMedium">
          {content.noClaimsTitle}
        </Text>
        <Text color="Schemes/On Surface Variant" testID={testId`noClaimsSubtitle`}>
          {message}
        </Text>
      </View>
    </CardComponent>
  );
}

/** The places of the micro app on a phone and a tablet. */
export function ClaimsLandingMobile() {
  const { analyticsId, content, isMobile, styles, testId } = useClaimsMicroappContext('claimsLandingMobile');
  const { hasFailed, isLoading, memberHasNoClaims, noClaimsMessage, onRetry, sections, showFinancialSummary } =
    useClaimsLandingMobile();
  // The landing is also drawn on a tablet, but the state is reported only when isMobile holds;
  // otherwise it is both undefined and not visible.
  useStateAnalytics({ analyticsState: isMobile ? analyticsId`root` : undefined, visible: isMobile });
  useBackButtonAnalytics(analyticsId, 'claimsLandingMobile');
  // This return has to stay below the hooks above, since React needs the same hooks in the same
  // order on each render.
  if (isLoading) return <DefaultLoadingFallback variant="screen" />;

  // The failure alert and the no-claims card answer different cases: claims that could not be
  // loaded are undefined, not an empty list, so memberHasNoClaims is false and the member is not
  // told that there are none.
  return (
    <SectionList
      contentContainerStyle={styles.content}
      keyExtractor={({ title }) => title}
      ListFooterComponent={
        <View style={styles.footer}>
          <Text heading={2} testID={testId`notSeeingYourClaimsTitle`} variant="titleMedium">
            {content.notSeeingYourClaims}
          </Text>
          <Text color="Schemes/On Surface Variant" testID={testId`notSeeingYourClaimsBody`}>
            {noClaimsMessage}
          </Text>
        </View>
      }
      ListHeaderComponent={
        <>
          {hasFailed && (
            <Alert onRetry={onRetry} style={styles.noClaimsCard} testID={testId`error`} type="error">
              {content.loadError}
            </Alert>
          )}
          {showFinancialSummary && <FinancialSummaryCard />}
          {memberHasNoClaims && <NoClaimsCard message={noClaimsMessage} />}
        </>
      }
      renderItem={({ item }) => <ListItem2 item={item} />}
      renderSectionHeader={({ section: { id, sectionTitle, text } }) => (
        <View style={styles.sectionHeader}>
          <Text heading={2} testID={testId`sectionTitle-${id}`} variant="headlineSmall">
            {sectionTitle}
          </Text>
          {text ? (
            <Text color="Schemes/On Surface Variant" testID={testId`sectionText-${id}`}>
              {text}
            </Text>
          ) : null}
        </View>
      )}
      sections={sections}
      stickySectionHeadersEnabled={false}
      testID={testId`list`}
    />
  );
}
