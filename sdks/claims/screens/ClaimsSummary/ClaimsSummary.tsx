/*
 * Shows the claims of one kind in a list by month, with search and filters above and a note on
 * missing claims below. The route tells the kind, useClaimsSummary turns it into the refined list,
 * and MonthList draws the rows. ClaimsRefineBar gets the same list object, so what is refined
 * there decides which items are shown.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { PageAlert, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { ClaimsRefineBar } from '../../components/List/ClaimsRefineBar';
import { MonthList } from '../../components/List/MonthList';
import { CLAIMS_TAGS, type ClaimsParamList, type Screen } from '../../contract';
import { getStartDate } from './claimFilters';
import { ClaimListItem } from './ClaimListItem';
import { useClaimsSummary } from './useClaimsSummary';

/**
 * Part of the list whether or not it has items, since a claim may be missing from either.
 */
function ClaimsFooter() {
  const { content, styles } = useClaimsContextOnly();
  const { footerContainer, textColor } = styles.claimsSummary;
  return (
    <View style={footerContainer}>
      <Text h5 style={textColor} testID="claims.summary.footer.notSeeingYourClaim">
        {content.claimsSummaryPage.missingClaims}
      </Text>
      <Text style={textColor} testID="claims.summary.footer.outOfNetworkService">
        {content.claimsLandingPage.noClaimsMessageText}
      </Text>
    </View>
  );
}

export function ClaimsSummary() {
  // claimType is required: the tracking tag is looked up by it without a fallback. The landing
  // passes it with each row of ClaimTypes.
  const params = useRoute<RouteProp<ClaimsParamList, Screen.CLAIMS_SUMMARY>>().params;
  const { content, list, onDismissInfoAlert, showEOBInfoAlert, styles } = useClaimsSummary(params);
  const texts = content.claimsSummaryPage;

  // The empty text depends on the cause: with a search text the claim number is called invalid,
  // and without one there are no claims to show. getStartDate gives the list its dates and claimId
  // its keys, so the ids must be unique within the list.
  return (
    <View style={styles.claimsContainer} testID="claims.claimsSummary.container">
      <MonthList
        controls={
          <>
            {showEOBInfoAlert && <PageAlert onDismiss={onDismissInfoAlert} title={texts.alertInfo} type="info" />}
            <ClaimsRefineBar
              list={list}
              tags={{ open: CLAIMS_TAGS.ACTIONS.FILTER_BY_TYPE[params.claimType] }}
              testIDs={{ filter: 'claims.summary.filterButton', search: 'claims.summary.searchClaimNumber' }}
              title={content.refineClaimsPage.refinePageHeaderTitle}
            />
          </>
        }
        emptyText={list.searchText ? texts.invalidClaimNumber : texts.emptyClaims}
        footer={<ClaimsFooter />}
        getDate={getStartDate}
        getKey={({ claimId }) => claimId}
        items={list.items}
        renderItem={(claim) => <ClaimListItem claim={claim} />}
        testID="claims.summary"
      />
    </View>
  );
}
