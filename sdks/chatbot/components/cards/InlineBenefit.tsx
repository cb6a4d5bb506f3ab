/*
 * Shows a benefit plan as a card with a heading, swiped pages of progress bars and a footer with
 * an unfolding note and a link. The state lives in useInlineBenefit: CardPages reports the page in
 * sight to it, and the subtitle that comes back names the network of that page. The subtitle is a
 * polite live region, so a screen reader hears of the change after a swipe. Coverage, note and
 * link are each left out when there is nothing to show for them.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { ArrowLink, ExpandableArea, Link, ProgressBar, Tag, Text } from '@ui';

import type { InlineBenefitsBlock } from '../../services/types';
import { CardPages } from './CardPages';
import { useInlineBenefit } from './useInlineBenefit';

export function InlineBenefit({ benefit }: { benefit: InlineBenefitsBlock['benefits'] }) {
  const card = useInlineBenefit({ benefit });
  // A page may come without progress; it then falls back to an empty list and is drawn with no
  // bars, but still counts as a page.
  const { expanded, labels, pages, setExpanded, styles } = card;
  const { benefitPlanName, coverageType, planSummaryDescription, planSummaryTag } = benefit;

  // Percentages run to 100 while the bar takes a fraction, so 45 is passed on as 0.45. Each title
  // and amount form one accessible group with a joined label, from which empty parts are dropped
  // so that no stray comma is left. Titles are the keys within a page and need to be unique there.
  return (
    <View style={styles.container} testID="chatbot.blockkit.inlineBenefit">
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {benefitPlanName}
        </Text>
        <Text aria-live="polite" style={styles.detail}>
          {card.subtitle}
        </Text>
        {coverageType ? <Text style={styles.coverage}>{coverageType}</Text> : null}
      </View>
      <CardPages dotColor={styles.dotColor} label={benefitPlanName} onIndexChange={card.onIndexChange}>
        {pages.map(({ planNetwork, progress = [] }, index) => (
          <View key={`${index}-${planNetwork}`} style={styles.page}>
            {progress.map(({ percent, spent, title, total }) => (
              <View key={title} style={styles.progress}>
                <View
                  accessible
                  // All pages are read under one heading, which names the network of the one in sight.
                  aria-label={[planNetwork, title, formatLabel(labels.progress, { spent, total })]
                    .filter(Boolean)
                    .join(', ')}
                  role="group"
                  style={styles.line}
                >
                  <Text style={styles.label}>{title}</Text>
                  <Text style={styles.amount}>{formatLabel(labels.progress, { spent, total })}</Text>
                </View>
                <ProgressBar progress={percent / 100} size="small" />
              </View>
            ))}
          </View>
        ))}
      </CardPages>
      <View style={styles.footer}>
        {planSummaryDescription ? (
          <>
            <Link
              accessibilityState={{ expanded }}
              label={expanded ? labels.hideNote : labels.showNote}
              onPress={() => setExpanded(!expanded)}
              role="button"
            />
            <ExpandableArea isCollapsed={!expanded}>
              <View style={styles.summary}>
                {planSummaryTag ? <Tag color="info" label={planSummaryTag} /> : null}
                <Text style={styles.detail}>{planSummaryDescription}</Text>
              </View>
            </ExpandableArea>
          </>
        ) : null}
        {card.handlePlanSummaryLinkPress && (
          <ArrowLink label={labels.planSummary} onPress={card.handlePlanSummaryLinkPress} />
        )}
      </View>
    </View>
  );
}
