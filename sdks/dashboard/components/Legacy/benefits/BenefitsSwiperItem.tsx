/*
 * Renders one page of the plan usage swiper: a heading for the family or a member, the plan name,
 * a tag if the coverage is inactive, and a column for each cost share. BenefitsSwiperItem gets the
 * coverage and an entry that is already grouped by member. CostShareColumn then turns the raw
 * amounts into a limit, a circle graph of what is spent and the remainder, and copes with amounts
 * that are not numbers.
 */
import { DateTime } from 'luxon';
import { View } from 'react-native';

import { formatCurrency, formatLabel, readAmount } from '@core/format';
import { Benefits, LuxonDateFormat } from '@core/models';
import type { AccumulatorProgress } from '@sdks/benefits/contract';
import { CircleGraph, Tag, Text, useHasLargeText } from '@ui';

import type { DashboardContent } from '../../../content';
import { useDashboardContextOnly } from '../../../DashboardContext';
import { FAMILY_CODE, type MedicalCoverage, type SwiperEntry } from './swiperData';

const { BenefitCode, CoverageStatus } = Benefits;

function useBenefitsSwiperItem() {
  const { content, styles } = useDashboardContextOnly();
  // Partial, because a benefit code may have no text of its own here.
  const names: Partial<Record<string, string>> = {
    [BenefitCode.DEDUCTIBLE]: content.benefits.inNetworkDeductible,
    [BenefitCode.OUT_OF_POCKET]: content.benefits.outOfPocket,
    [BenefitCode.OUT_OF_POCKET_MAXIMUM]: content.benefits.outOfPocketMax,
  };
  return {
    content: content.benefits,
    // An unknown code is shown as it is, so the column still has a heading.
    getBenefitPlanName: (benefitCode: string) => names[benefitCode] ?? benefitCode,
    styles: styles.planProgressSwiper,
  };
}

function CostShareColumn({ costShare }: { costShare: AccumulatorProgress }) {
  const { content, getBenefitPlanName, styles } = useBenefitsSwiperItem();
  // When remaining is not a number it is worked out from value, not from total, to keep the cents:
  // a value read as 1500.50 with 200.25 spent leaves 1300.25. An unreadable value counts as 0, and
  // so does a missing spent.
  const { benefitCode, planPercentage, spent, total, value } = costShare;
  const hasLargeText = useHasLargeText();
  // A limit that the back end gives as a word has no amount.
  const isUnlimited = costShare.hasUnlimitedLimitAndRemaining || Number.isNaN(total);
  // The total has lost its cents.
  const remaining = Number.isNaN(costShare.remaining) ? (readAmount(value) ?? 0) - (spent || 0) : costShare.remaining;

  // The graph takes a fraction, so a planPercentage of 45 becomes 0.45, and an unlimited benefit
  // keeps an empty circle. The limit is cut to whole units, 1500.75 to 1500, and spending past the
  // limit shows 0 remaining, not a negative amount.
  return (
    <View accessible style={[styles.column, hasLargeText && styles.wideColumn]}>
      <Text h5 style={styles.centered}>
        {getBenefitPlanName(benefitCode)}
      </Text>
      <Text caption style={styles.caption}>
        {`${content.inNetwork}\n${isUnlimited ? content.unlimited : formatCurrency(Math.trunc(total), { dollars: true })}`}
      </Text>
      <CircleGraph progress={isUnlimited ? 0 : planPercentage / 100} styles={styles.graph}>
        <Text h5>{formatCurrency(spent || 0)}</Text>
        <Text caption style={styles.caption}>
          {content.spent}
        </Text>
      </CircleGraph>
      <View>
        <Text h5 style={styles.centered}>
          {isUnlimited ? content.unlimited : formatCurrency(Math.max(0, remaining))}
        </Text>
        <Text caption style={styles.caption}>
          {content.remaining}
        </Text>
      </View>
    </View>
  );
}

/** Why a plan is not in force. */
function describePeriod(
  { effectiveDate, terminationDate }: MedicalCoverage,
  { begins, ended, inactive }: DashboardContent['benefits'],
) {
  const dated = (label: string, date: DateTime) =>
    formatLabel(label, { date: date.toFormat(LuxonDateFormat.MM_DD_YY) });
  // The start date is tested first, so a plan that has yet to begin says so even if its end date
  // is known too. An invalid Luxon date compares as false and falls through to the next line.
  if (effectiveDate > DateTime.now()) return dated(begins, effectiveDate);
  // Without a valid end date there is nothing to put in the label, so the plain inactive text is
  // used.
  return terminationDate.isValid ? dated(ended, terminationDate) : inactive;
}

export function BenefitsSwiperItem({ coverage, entry }: { coverage: MedicalCoverage; entry: SwiperEntry }) {
  const { content, styles } = useBenefitsSwiperItem();
  const { costShares, memberCode, memberFirstName: name } = entry;
  // An entry whose member was not found has no name and gets the general medical heading. The
  // family page ignores this value.
  const memberHeading = name ? formatLabel(content.planProgressMemberName, { name }) : content.medical;

  return (
    <View style={styles.page}>
      <Text h3 role="heading" style={styles.centered}>
        {memberCode === FAMILY_CODE ? content.familyMedical : memberHeading}
      </Text>
      <Text caption style={styles.caption}>
        {coverage.planName}
      </Text>
      {coverage.statusCode === CoverageStatus.INACTIVE && (
        <View>
          <Tag color="utility2" label={describePeriod(coverage, content)} />
        </View>
      )}
      <View style={styles.columns}>
        {costShares.map((costShare) => (
          <CostShareColumn key={`${costShare.name}-${costShare.benefitCode}`} costShare={costShare} />
        ))}
      </View>
    </View>
  );
}
