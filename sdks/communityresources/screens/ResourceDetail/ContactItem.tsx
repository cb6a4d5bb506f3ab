/*
 * Draws one round icon button with a caption below it, as used in the row of office contacts. The
 * caption is cut to one line, while the aria-label carries the full text.
 */
import type { Icon } from '@core/models';
import { Circle, Text, Touchable } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';

export function ContactItem({ iconName, label, onPress }: { iconName: Icon; label: string; onPress: () => void }) {
  const { getIcon, styles, theme } = useCommunityResourcesContext('resourceDetail');
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.contact}>
      <Circle color={theme.colorScheme.primary} size="large">
        {getIcon(iconName, { style: styles.contactIcon })}
      </Circle>
      <Text bodySmall numberOfLines={1}>
        {label}
      </Text>
    </Touchable>
  );
}
