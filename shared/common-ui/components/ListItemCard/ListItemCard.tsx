/*
 * Renders a pressable card with a label, an optional description and notification badge, and an
 * icon at the end. Loading disables the press and swaps that icon for an indicator. The styles
 * passed down to Card and NotificationBadge come from this card's own sheet, after its disabled
 * and inverted layers are applied.
 */
import { View } from 'react-native';

import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { template } from '../../utils/template';
import { Card } from '../Card/Card';
import { LoadingIndicator } from '../LoadingIndicator/LoadingIndicator';
import { NotificationBadge } from '../NotificationBadge/NotificationBadge';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { listItemCardStates, listItemCardVariants } from './listItemCardStyles';

interface ListItemCardProps {
  accessibilityLabel?: string;
  accessibilityRole?: 'button' | 'link';
  content?: ContentOverrides<'listItemCard'>;
  description?: string;
  disabled?: boolean;
  inverted?: boolean;
  label: string;
  loading?: boolean;
  /**
   * Zero and an empty string hide the badge, but the string "0" shows it.
   */
  notifications?: number | string;
  onPress?: () => void;
  styles?: StyleOverrides<'listItemCard'>;
  testID?: string;
}

export function ListItemCard({
  accessibilityLabel,
  accessibilityRole = 'button',
  description,
  inverted,
  label,
  loading,
  notifications,
  onPress,
  testID,
  ...props
}: ListItemCardProps) {
  const { content, styles: sheet } = useComponentContext('listItemCard', props.styles, props.content);
  // Loading disables the card even when the caller passes `disabled={false}`.
  const disabled = props.disabled || loading;
  const styles = applyLayers(sheet, {
    params: { disabled, inverted },
    states: listItemCardStates,
    variants: listItemCardVariants,
  });

  // The description and badge use a ternary with null because `&&` would hand an empty string or a
  // 0 on to be rendered, and React Native does not accept bare text outside a Text. Without an
  // accessibilityLabel no aria-label is set. The badge gets a label of its own, filled in with the
  // notification value.
  return (
    <Touchable
      aria-busy={loading}
      aria-label={accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      role={accessibilityRole}
      style={styles.container}
      testID={testID}
    >
      <Card size="medium" styles={styles.card}>
        <View style={styles.contentContainer}>
          <Text h5 styles={styles.labelText}>
            {label}
          </Text>
          {description ? (
            <Text bodySmall styles={styles.descriptionText}>
              {description}
            </Text>
          ) : null}
        </View>
        {notifications ? (
          <NotificationBadge
            accessibilityLabel={template(content.notificationsAccessibilityLabel, { notifications })}
            label={notifications}
            large
            styles={styles.notificationBadge}
          />
        ) : null}
        <View style={styles.linkIconContainer}>
          {loading ? <LoadingIndicator /> : <styles.LinkIcon style={styles.linkIcon} />}
        </View>
      </Card>
    </Touchable>
  );
}
