/*
 * Frames a health pass section in a card with a heading, an optional edit link and the caller's
 * children below. Texts and styles come from the health pass context, so it must render under that
 * provider.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Card, Text, Touchable } from '@ui';

import { useHealthPassContext } from '../HealthPassContext';

export function HealthPassCard({
  children,
  onEditPress,
  title,
}: {
  children: ReactNode;
  /**
   * Leaving this out removes the edit link altogether, rather than showing a disabled one.
   */
  onEditPress?: () => void;
  title: string;
}) {
  const {
    content: { healthPassCard: content },
    styles: { healthPassCard: styles },
  } = useHealthPassContext();
  // The container override sets the card's bottom margin to zero, which leaves outer spacing to
  // the parent.
  return (
    <Card styles={{ container: { marginBottom: 0 } }}>
      <View style={styles.body}>
        <View style={styles.header}>
          <Text h3 role="heading" style={styles.title}>
            {title}
          </Text>
          {onEditPress && (
            <Touchable
              aria-label={content.editHealthPassAccessibilityLabel}
              onPress={onEditPress}
              style={styles.edit}
              testID="healthPass.covidPass.editButton"
            >
              <Text h5 style={styles.editText}>
                {content.edit}
              </Text>
            </Touchable>
          )}
        </View>
        {children}
      </View>
    </Card>
  );
}
