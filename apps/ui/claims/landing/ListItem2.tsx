/*
 * Draws one row of the landing with a divider under it. A press reports the item's analytics id,
 * if it has one, and then runs its onPress. With large text the left icon goes and the limit of
 * two lines is lifted, so that the title has room and is not cut off.
 */
import { useMetrics } from '@microapps/runtime';
import { Divider, Icon, Text, useLargeText } from '@microapps/ui';

import { Pressable } from '@platform/pressable';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export interface LandingItem {
  id: string;
  /** Differs from all others of the list. */
  title: string;
  analyticsId?: string;
  leftIcon?: string;
  /**
   * A row without it can still be pressed and reported, but leads nowhere.
   */
  onPress?: () => void;
}

/** A row that leads somewhere. */
export function ListItem2({ item: { analyticsId, id, leftIcon, onPress, title } }: { item: LandingItem }) {
  const { styles, testId } = useClaimsMicroappContext('listItem');
  const isLarge = useLargeText();
  const { trackAction } = useMetrics('listItem');
  return (
    <>
      <Pressable
        onPress={() => {
          // The report is not awaited, so that the navigation after it starts at once.
          if (analyticsId) void trackAction(analyticsId);
          onPress?.();
        }}
        role="button"
        style={({ pressed }) => [styles.row, leftIcon ? styles.withIcon : undefined, pressed && styles.pressed]}
        testID={testId`listItem-${id}`}
      >
        {leftIcon && !isLarge ? <Icon color="Schemes/On Surface Variant" name={leftIcon} /> : null}
        <Text numberOfLines={isLarge ? undefined : 2} style={styles.title} variant="bodyLarge">
          {title}
        </Text>
        <Icon color="Schemes/On Surface Variant" name="menu-right" />
      </Pressable>
      <Divider style={styles.divider} />
    </>
  );
}
