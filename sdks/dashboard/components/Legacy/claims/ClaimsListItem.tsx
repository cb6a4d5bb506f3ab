import { View } from 'react-native';

import { formatCurrency, formatDate, getFullName, titleCaseFormat } from '@core/format';
import { AppUrl, BACK_TO_PREVIOUS_PARAM, Claims, Icon } from '@core/models';
import type { Claim } from '@sdks/claims/contract';
import { Text, Touchable, useHasLargeText } from '@ui';

import { LEGACY_DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';

const STATUS_ICONS = { approved: Icon.CHECKED, denied: Icon.CANCEL, pending: Icon.CLOCK };

const STATUSES: Partial<Record<Claims.ClaimStatusCode, keyof typeof STATUS_ICONS>> = {
  [Claims.ClaimStatusCode.ADJUDICATED]: 'approved',
  [Claims.ClaimStatusCode.APPROVED]: 'approved',
  [Claims.ClaimStatusCode.DENIED]: 'denied',
  [Claims.ClaimStatusCode.PENDING]: 'pending',
};

export function ClaimsListItem({ claim, claimIndex }: { claim: Claim; claimIndex: number }) {
  const { content, getIcon, metrics, navigationHandler, styles: sheets } = useDashboardContextOnly();
  const styles = sheets.claimsListItem;
  const hasLargeText = useHasLargeText();
  const { claimId, financialSummary, patient, startDate } = claim;
  const status = STATUSES[claim.status.code];
  // What a pending claim will cost is not known yet.
  const amount = status === 'pending' ? undefined : financialSummary?.memberResponsibilityAmount;

  const cost = amount !== undefined && (
    <View style={!hasLargeText && styles.cost}>
      <Text h5 style={styles.amount}>
        {formatCurrency(amount)}
      </Text>
      <Text caption style={styles.detail}>
        {content.claims.youPay}
      </Text>
    </View>
  );

  function onPress() {
    metrics.trackAction(LEGACY_DASHBOARD_TAGS.ACTIONS.CLAIMS_ITEM);
    navigationHandler.linkTo({
      action: AppUrl.CLAIM_DETAILS,
      params: { claimNumber: claimId },
      [BACK_TO_PREVIOUS_PARAM]: true,
    });
  }

  return (
    <Touchable
      onPress={onPress}
      role="link"
      style={[styles.row, claimIndex > 0 && styles.divider]}
      testID="dashboard.claims.item"
    >
      {getIcon(status ? STATUS_ICONS[status] : Icon.DOCUMENT, { style: [styles.icon, styles[status ?? 'pending']] })}
      <View style={styles.texts}>
        <Text h5>{titleCaseFormat(getFullName(patient))}</Text>
        <Text caption style={styles.detail}>
          {[formatDate(startDate), status && content.claims.status[status]].filter(Boolean).join(' · ')}
        </Text>
        {hasLargeText && cost}
      </View>
      {!hasLargeText && cost}
      {getIcon(Icon.CHEVRON_RIGHT_ROUND, { style: styles.arrow })}
    </Touchable>
  );
}
