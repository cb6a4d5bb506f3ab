/*
 * Renders one EOB as a card: the patient on top, a row of details for each claim, and a download
 * button at the bottom. The patient and the claim id for the download are taken from the first
 * claim, so the claims of an item are expected to belong to one patient. Chiropractic EOBs show
 * fewer details than the others. The download itself is left to the handler that is passed in.
 */
import { Divider, formatDate, StackedCard, Text, useLargeText } from '@microapps/ui';
import { ClaimType, type EobSummary, Feature } from '@models/lib/claims';
import type { DateTime } from 'luxon';
import { View } from 'react-native';

import { formatCurrency } from '@core/format';

import { EobDownloadButton } from '../eob/EobDownloadButton';
import { type EobClaimData, getEobButtonLabel } from '../eob/eobRecords';
import type { OnEobDownload } from '../eob/useEobDocuments';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

interface ClaimDetailsRowProps {
  claim: EobClaimData;
  /**
   * Counts from zero and serves to put dividers between rows but not after the last: of three
   * claims, 0 and 1 get one and 2 doesn't.
   */
  claimIndex: number;
  eobType: ClaimType;
  totalClaims: number;
}

function ClaimDetailsRow({ claim, claimIndex, eobType, totalClaims }: ClaimDetailsRowProps) {
  const { content, styles } = useClaimsMicroappContext('claimDetailsRow');
  const isLarge = useLargeText();
  // Leaves out the care provider and the amount to pay, so that just the dates and the claim
  // number remain.
  const isChiropractic = eobType === ClaimType.Chiropractic;
  // A missing date gives the text for not available instead of reaching formatDate.
  const write = (date?: DateTime) => (date ? formatDate(date, 'SHORT_WITH_LEADING_ZEROS') : content.notAvailable);
  // Falls back to the same text for an empty value, such as a claim without a number. With large
  // text the wide style takes the place of the column style.
  const column = (label: string, value: string) => (
    <View style={isLarge ? styles.wide : styles.column}>
      <Text color="Schemes/On Surface Variant" variant="bodySmall">
        {label}
      </Text>
      <Text>{value || content.notAvailable}</Text>
    </View>
  );
  return (
    <>
      <View style={styles.container}>
        <View style={styles.row}>
          {column(content.serviceStartDate, write(claim.serviceDate))}
          {column(content.serviceEndDate, write(claim.serviceEndDate))}
        </View>
        <View style={styles.row}>
          {column(content.claimNumber, claim.claimId)}
          {!isChiropractic && column(content.careProvider, claim.providerName)}
        </View>
        {!isChiropractic && (
          <Text emphasis style={styles.amount} variant="titleSmall">
            {`${content.whatYouPay} ${formatCurrency(claim.amountYouPay)}`}
          </Text>
        )}
      </View>
      {claimIndex < totalClaims - 1 && <Divider />}
    </>
  );
}

export interface EobCardItem {
  /**
   * The order counts, as the first claim stands for the whole card. The claim ids serve as keys
   * and so have to differ within an item.
   */
  claims: readonly EobClaimData[];
  eob: EobSummary;
  /**
   * May be empty. The card then shows its claims without the download button.
   */
  eobId: string;
}

interface EobItemCardProps {
  downloadingEobId?: string;
  eobType: ClaimType;
  index: number;
  item: EobCardItem;
  onEobDownload: OnEobDownload;
}

/** An EOB with its claims. */
export function EobItemCard({ downloadingEobId, eobType, index, item, onEobDownload }: EobItemCardProps) {
  const { analyticsId, content, features, language, styles, testId } = useClaimsMicroappContext('eobItemCard');
  const { claims, eob, eobId } = item;
  const [first] = claims;
  // Without a claim there is no patient to show, so the card is left out altogether. The check has
  // to stay below the context hook, since hooks must run in the same order at each render.
  if (!first) return null;

  // Used twice: as the visible text of the button, and as the start of its accessibility label,
  // where the EOB id follows to tell apart buttons with the same text.
  const label = getEobButtonLabel(eob, content, {
    hasMonthlyEob: features.has(Feature.EOB_LEVEL_TYPE_MONTHLY),
    language,
  });
  return (
    <StackedCard style={styles.card} testID={testId`card-${index}`} variant="outlined">
      <StackedCard.Header
        icon="account-outline"
        subtitle={first.patientDateOfBirth && formatDate(first.patientDateOfBirth, 'SHORT_WITH_LEADING_ZEROS')}
        title={
          <Text heading={4} variant="titleMedium">
            {first.patientName}
          </Text>
        }
      />
      {claims.map((claim, claimIndex) => (
        <ClaimDetailsRow
          claim={claim}
          claimIndex={claimIndex}
          eobType={eobType}
          key={claim.claimId}
          totalClaims={claims.length}
        />
      ))}
      {eobId ? (
        <StackedCard.Actions backgroundColor="Schemes/Surface Container" paddingTop variant="center">
          <EobDownloadButton
            accessibilityLabel={`${label} ${content.forEob} ${eobId}. PDF`}
            analytics={analyticsId`download-eob-click`}
            claimId={first.claimId}
            downloadingEobId={downloadingEobId}
            eobId={eobId}
            icon="tray-arrow-down"
            label={label}
            onEobDownload={onEobDownload}
            testID={testId`download-button`}
          />
        </StackedCard.Actions>
      ) : null}
    </StackedCard>
  );
}
