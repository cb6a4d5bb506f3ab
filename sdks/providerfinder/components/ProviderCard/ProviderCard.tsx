/*
 * Draws one provider as a card with two parts: a pressable area with the avatar, network badge and
 * facts, and a footer below it for links and children. The texts, styles and cost handler come
 * from useProviderCard, and the component decides which of them have something to show. The cost
 * is drawn in one place at most: as a link in the footer when it can be opened, otherwise as plain
 * text among the facts.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Card, Link, Row, Tag, Text, Touchable } from '@ui';

import type { Provider } from '../../services/types';
import { ProviderAvatar } from '../Avatar/ProviderAvatar';
import { useRowFocus } from '../ProviderDetails/detailsFocus';
import { ProviderTierInfo } from '../ProviderTierInfo/ProviderTierInfo';
import { VirtualProviderConnect } from '../VirtualProviderConnect/VirtualProviderConnect';
import { useProviderCard } from './useProviderCard';

/**
 * isPicked has three states: left out, the card is announced as a button; false makes it an
 * unchecked checkbox and true a checked one with the selected border. Passing false where nothing
 * can be picked would therefore change what a screen reader says.
 */
interface ProviderCardProps {
  /** The provider is the member's primary doctor. */
  assignedAsPcp: boolean;
  /** Drawn at the foot, such as what a press does. */
  children?: ReactNode;
  /** Given in a list to pick from. */
  isPicked?: boolean;
  /** Without it the card cannot be pressed. */
  onProviderPress?: () => void;
  /**
   * Goes along when the cost is opened; without it the hook asks by the code of an office visit.
   */
  procedureCode?: string;
  provider: Provider;
}

/**
 * Removes the link's own bottom margin, as the footer already spaces its children with rowGap. It
 * is kept outside the component so that each render passes the same object.
 */
const inLine = { container: { marginBottom: 0 } };

/** One provider of a list: who, where, and what a visit costs the member. */
export function ProviderCard({
  assignedAsPcp,
  children,
  isPicked,
  onProviderPress,
  procedureCode,
  provider,
}: ProviderCardProps) {
  const card = useProviderCard({ procedureCode, provider });
  const { address, content, cost, distance, getIcon, name, onCostEstimatePress, rating, specialty, styles } = card;
  // Filtering before joining leaves no stray bullet when the distance or the address is missing.
  // With neither, the result is an empty string and the line is not drawn.
  const place = [distance, address].filter(Boolean).join(' • ');

  // useRowFocus is a hook called within the markup, so the Touchable must not become conditional
  // and no early return may come before it. The cost link sits outside the Touchable to have a
  // press of its own, and its spoken label adds the provider's name, since several cards in a list
  // can show the same amount.
  return (
    <Card flat noPadding styles={{ container: { ...styles.card, ...(isPicked && styles.selected) } }}>
      <Touchable
        ref={useRowFocus(provider.id)}
        aria-checked={isPicked}
        disabled={!onProviderPress}
        onPress={onProviderPress}
        role={isPicked === undefined ? 'button' : 'checkbox'}
        style={styles.pressable}
        testID={card.testId(provider.id)}
      >
        <View>
          <ProviderAvatar provider={provider} />
          <View style={[styles.badge, !provider.inNetwork && styles.outOfNetworkBadge]}>
            {getIcon(provider.inNetwork ? Icon.CHECKMARK : Icon.MINUS, { style: styles.badgeIcon })}
          </View>
        </View>
        <View style={styles.details}>
          <Text h5 style={styles.name}>
            {name}
          </Text>
          {assignedAsPcp && <Tag color="info" label={content.assignedAsPcp} />}
          {specialty ? <Text bodySmall>{specialty}</Text> : null}
          {rating && (
            <Row gap={4}>
              {getIcon(Icon.FILLED_STAR, { style: styles.starIcon })}
              <Text aria-label={formatLabel(content.rating, rating)} bodySmall>
                {`${rating.stars} (${rating.totalReviews})`}
              </Text>
            </Row>
          )}
          {place ? (
            <Text bodySmall style={styles.subtle}>
              {place}
            </Text>
          ) : null}
          <Text bodySmall style={provider.inNetwork ? styles.network : styles.outOfNetwork}>
            {card.networkStatus}
          </Text>
          <ProviderTierInfo providerTiers={provider.performance.tiers} />
          {cost && !onCostEstimatePress ? (
            <Text bodySmall bold style={styles.cost}>
              {cost}
            </Text>
          ) : null}
        </View>
      </Touchable>
      <View style={styles.footer}>
        {cost && onCostEstimatePress ? (
          <Link
            accessibilityLabel={`${cost}, ${name}`}
            label={cost}
            onPress={onCostEstimatePress}
            small
            styles={inLine}
            testID={card.testId`cost`}
          />
        ) : null}
        <VirtualProviderConnect provider={provider} />
        {children}
      </View>
    </Card>
  );
}
