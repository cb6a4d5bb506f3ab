/*
 * Shows the member's interests as cards that work as checkboxes. The list comes from the service
 * until the first press; from then on a local copy takes its place, and each change hands that
 * copy to the parent. Nothing is saved here, so keeping the choice is up to the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Engagement, Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Card, Text, Touchable, useHasLargeText } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { Interest } from '../../services/news/types';

const { InterestCode } = Engagement;

/**
 * Partial, because an interest may have a code that is not listed; its card then gets the heart
 * with a pulse.
 */
const ICONS: Partial<Record<string, Icon>> = {
  [InterestCode.E1]: Icon.BRAIN,
  [InterestCode.EC1]: Icon.WALLET,
  [InterestCode.P1]: Icon.VEGAN_FOOD,
  [InterestCode.P2]: Icon.PHYSICAL_THERAPY,
  [InterestCode.P3]: Icon.ALARM_CLOCK,
  [InterestCode.P4]: Icon.HEART_HEALTH,
  [InterestCode.P5]: Icon.YOGA,
  [InterestCode.P6]: Icon.TOOTH,
  [InterestCode.P7]: Icon.FAMILY,
  [InterestCode.P8]: Icon.XRAY,
};

/** The member chooses what matters to them. The whole list is reported after each change. */
export function HealthInterests({ onInterestsChange }: { onInterestsChange: (interests: Interest[]) => void }) {
  const { getIcon, interestsService, styles } = useMyHealthDashboardContext('healthInterests');
  const [reader] = useAsyncResource(interestsService.getInterests);
  // Undefined until the first press. After that it takes precedence over the reader, so a later
  // answer does not undo what the member chose.
  const [changed, setChanged] = useState<Interest[]>();
  // Three cards to a row would break the words of large text.
  const isWide = useHasLargeText();
  const interests = changed ?? reader().interests;

  // Finds the pressed interest by identity, which works because the cards are drawn from this same
  // array. The interest is copied, not altered, so the objects from the service keep their values.
  function toggle(pressed: Interest) {
    const next = interests.map((interest) =>
      interest === pressed ? { ...interest, selected: !interest.selected } : interest,
    );
    // The screen and the parent get the same array, so they cannot differ.
    setChanged(next);
    onInterestsChange(next);
  }

  return (
    <View style={styles.container}>
      {interests.map((interest) => (
        <Touchable
          key={`${interest.type} ${interest.name}`}
          aria-checked={interest.selected}
          aria-label={interest.name}
          onPress={() => toggle(interest)}
          role="checkbox"
          style={isWide && layout.wide}
        >
          <Card
            inverted={interest.selected}
            styles={isWide ? { container: { ...styles.card.container, width: 'auto' } } : styles.card}
          >
            <View style={styles.iconContainer}>
              {getIcon(ICONS[String(interest.code)] ?? Icon.HEART_WITH_PULSE, {
                style: [styles.icon, interest.selected && styles.iconSelected],
              })}
            </View>
            <View style={styles.labelContainer}>
              <Text bodySmall style={styles.label}>
                {interest.name}
              </Text>
            </View>
          </Card>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Gives each card a row of its own when text is large; the card's width is set to auto there so
 * that it can fill the row.
 */
const layout = StyleSheet.create({ wide: { width: '100%' } });
