/*
 * Lays out one list entry as a row of marker and content. Strings and numbers are wrapped in a
 * themed `Text`, while elements are drawn as given and have to bring their own look.
 */
import type { TypographyKey } from '@models/lib/common/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ColorName } from '../../theme';
import { Text } from '../Text/Text';

interface ListItemProps {
  /**
   * Reaches only plain content. With an element as the child it has no effect.
   */
  accessibilityLabel?: string;
  children: ReactNode;
  /**
   * Hidden from screen readers. An empty string draws no marker at all, so the content then starts
   * at the edge of the row.
   */
  marker: ReactNode;
  markerColor?: ColorName;
  markerSpacing: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  textColor?: ColorName;
  textVariant: TypographyKey;
}

/**
 * On a phone a bare string can't stand directly in a `View`, so these values need a `Text` around
 * them.
 */
const isText = (node: ReactNode) => typeof node === 'string' || typeof node === 'number';

export function ListItem({
  accessibilityLabel,
  children,
  marker,
  markerColor,
  markerSpacing,
  style,
  testID,
  textColor,
  textVariant,
}: ListItemProps) {
  return (
    <View role="listitem" style={[styles.row, style]} testID={testID}>
      {marker ? (
        <View aria-hidden style={[styles.marker, { marginEnd: markerSpacing }]}>
          {isText(marker) ? (
            <Text color={markerColor} variant={textVariant}>
              {marker}
            </Text>
          ) : (
            marker
          )}
        </View>
      ) : null}
      <View style={styles.content}>
        {isText(children) ? (
          <Text aria-label={accessibilityLabel} color={textColor} variant={textVariant}>
            {children}
          </Text>
        ) : (
          children
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  marker: { alignItems: 'center', minWidth: 12 },
  row: { alignItems: 'flex-start', flexDirection: 'row' },
});
