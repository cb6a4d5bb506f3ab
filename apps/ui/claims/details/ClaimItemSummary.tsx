/*
 * Draws one claim as a card with its status, number, type and amount, and with its details beneath
 * once it is expanded. Whether it is expanded is the parent's to say: a press on the card or on
 * the button runs toggle, which notes the press and calls onToggle, and the card changes when the
 * new prop arrives. The details are fetched through a child that exists only while the card is
 * open. The button carries the accessible name and state, since the pressable area is kept from
 * screen readers and from the keyboard.
 */
import { Button, type Focusable, Icon, OpenedContent, StackedCard, Text } from '@microapps/ui';
import { type Ref, useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Pressable } from '@platform/pressable';

import type { ClaimSummaryItem } from '../claim/toClaimSummaryItem';
import { useFilterOptions } from '../filters/useFilterOptions';
import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { ClaimDetailsGrid } from './ClaimDetailsGrid';
import { ClaimsHistorySummary } from './ClaimsHistorySummary';
import { getStatusColor, getStatusIcon } from './getStatusColor';

interface ClaimItemSummaryProps {
  claim: ClaimSummaryItem;
  /**
   * Held by the parent; the card keeps no copy and would not open if onToggle left this unchanged.
   */
  expanded: boolean;
  onToggle: () => void;
  /** Gets the card's title. */
  targetRef?: Ref<Focusable>;
}

/** A claim of the list, which opens in its place. */
export function ClaimItemSummary({ claim, expanded, onToggle, targetRef }: ClaimItemSummaryProps) {
  const { analyticsId, content, styles, testId } = useClaimsMicroappContext('claimItemSummary');
  const { getClaimStatusConfig, getClaimTypeConfig } = useFilterOptions();
  const formatCurrencySafe = useFormatCurrencySafe();
  // Turns true with the first toggle and is never set back. A card that is expanded from the start
  // without a press passes false to OpenedContent, which can so tell the two cases apart.
  const [isPressed, setPressed] = useState(false);
  // An undefined whatYouPay shows the not-known-yet text, while 0 is a known amount and is
  // formatted as money.
  const { claimNumber, status, whatYouPay } = claim;
  const type = getClaimTypeConfig(claim.claimType);
  // Names what a press will do, not the present state: an expanded card offers to hide its
  // details.
  const label = expanded ? content.hideDetails : content.showDetails;
  const title = formatLabel(content.claimNumber, { claimNumber });
  // Used twice, in the visible badge and in the aria-label of the heading. The badge is hidden
  // from assistive technology, so without the second use the status would go unheard.
  const statusText = getClaimStatusConfig(status).text;

  // Shared by the card and its button so that both record the press. React batches updates made in
  // one event handler, so if the parent sets its state at once, the details first render with
  // byPress already true.
  function toggle(): void {
    setPressed(true);
    onToggle();
  }

  return (
    <StackedCard testID={testId`card-${claimNumber}`} variant="outlined">
      {/* The button below is what a screen reader presses. */}
      <Pressable accessible={false} focusable={false} onPress={toggle} tabIndex={-1}>
        <View style={styles.header}>
          <View style={styles.claimInfo}>
            {/* Whoever listens hears it with the heading, not before it. */}
            <View aria-hidden style={styles.status}>
              <Icon color={getStatusColor(status)} name={getStatusIcon(status)} size={20} />
              <Text color={getStatusColor(status)} emphasis testID={testId`status`} variant="titleSmall">
                {statusText}
              </Text>
            </View>
            <Text
              aria-label={`${title}, ${statusText}`}
              heading={3}
              ref={targetRef}
              testID={testId`claim-number`}
              variant="titleMedium"
            >
              {title}
            </Text>
            <View style={styles.claimType}>
              {type.icon ? <Icon color="Schemes/On Surface Variant" name={type.icon} size={18} /> : null}
              <Text color="Schemes/On Surface Variant">{type.text}</Text>
            </View>
          </View>
          <View style={styles.payment} testID={testId`payment`}>
            <Text color="Schemes/On Surface Variant">{content.whatYouPay}</Text>
            <Text emphasis variant="titleLarge">
              {whatYouPay === undefined ? content.notKnownYet : formatCurrencySafe(whatYouPay)}
            </Text>
          </View>
        </View>
        <ClaimDetailsGrid claim={claim} selected={expanded} />
      </Pressable>
      {expanded && (
        <View style={styles.details}>
          <OpenedContent byPress={isPressed}>
            <ClaimsHistorySummary claimNumber={claimNumber} />
          </OpenedContent>
        </View>
      )}
      <View style={styles.actions}>
        <Button
          accessibilityLabel={`${label}, ${title}`}
          analytics={expanded ? analyticsId`hide-details-click` : analyticsId`show-details-click`}
          aria-expanded={expanded}
          icon={expanded ? 'chevron-up' : 'chevron-down'}
          label={label}
          onPress={toggle}
          testID={testId`toggle-${claimNumber}`}
          variant="text"
        />
      </View>
    </StackedCard>
  );
}
