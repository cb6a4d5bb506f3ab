/*
 * Shows a member's plan details as text for a card that has no pictures yet, with a link to ask
 * for the real one. The values come from the card and its transientData, while useTransientIdCard
 * supplies the coverage name and the state of the refresh. The swiper puts this in place of the
 * images for as long as transientData is present.
 */
import { View } from 'react-native';

import { formatDate, getFullName } from '@core/format';
import { Icon } from '@core/models';
import { DetailRow, Link, Text } from '@ui';

import { IDCardFeatures } from '../contract';
import { useTransientIdCard } from '../hooks/useTransientIdCard';
import { useIDCardContext } from '../IDCardContext';
import type { IDCard } from '../services/types';

/**
 * An undefined or empty value drops the whole row, label included. Callers can therefore pass
 * optional fields as they are, without checking them first.
 */
function Row({ title, value }: { title: string; value?: string }) {
  const styles = useIDCardContext().styles.transientCard;
  return value ? (
    <View style={styles.row}>
      <DetailRow label={title} value={value} />
    </View>
  ) : null;
}

export function TransientIdCard({ card }: { card: IDCard }) {
  const {
    content,
    features,
    getIcon,
    styles: { transientCard: styles },
  } = useIDCardContext();
  // The hook decides whether refreshing is offered at all. The link is missing when canRefresh is
  // false, and shows as loading while isRefreshing is true.
  const { canRefresh, isRefreshing, onRefreshIdCardPress, translatedCoverageType } = useTransientIdCard(card);
  const { transientCard: labels } = content;
  // The type allows this to be missing, hence the optional reads below. Each field read from it
  // then becomes undefined and its row disappears, while the name, the effective date and the
  // coverage do not depend on it.
  const data = card.transientData;

  // The plan flag works in reverse: enabling it hides the row. With the flag off, the plan still
  // shows only if it has a value. The refresh link lies outside the bordered card, so it is not
  // part of the details a member holds up to be read.
  return (
    <>
      <View style={styles.card} testID="idCard.transientCard">
        <View style={styles.header}>
          <Text h4 role="heading" style={styles.headerText}>
            {labels.title}
          </Text>
          <Text bodySmall style={styles.headerText}>
            {labels.description}
          </Text>
        </View>
        <Row title={labels.name} value={getFullName(card)} />
        <Row title={labels.identificationNumber} value={data?.identificationNumber} />
        <Row title={labels.group} value={data?.group} />
        {!features.isEnabled(IDCardFeatures.TRANSIENT_ID_CARD_HIDE_PLAN_ID) && (
          <Row title={labels.plan} value={data?.plan} />
        )}
        <Row title={labels.effectiveDate} value={formatDate(card.effectiveDate)} />
        <Row title={labels.coverage} value={translatedCoverageType} />
        <Row title={labels.rxBin} value={data?.rxBin} />
        <Row title={labels.rxPCN} value={data?.rxPCN} />
        <Row title={labels.rxGroup} value={data?.rxGroup} />
      </View>
      {canRefresh && (
        <Link
          icon={getIcon(Icon.REFRESH)}
          label={content.idCard.refreshCard.label}
          loading={isRefreshing}
          onPress={() => void onRefreshIdCardPress()}
          testID="idCard.refresh"
        />
      )}
    </>
  );
}
