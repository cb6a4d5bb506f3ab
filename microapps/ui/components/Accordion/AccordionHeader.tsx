import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { TokenOverrides } from '../../theme';
import { useLargeText } from '../../utils/useLargeText';
import { Text } from '../Text/Text';
import { type AccordionVariant, useAccordionTokens } from './useAccordionTokens';

export interface AccordionHeaderProps {
  expanded?: boolean;
  headerRight?: string;
  /** Drawn at the end, as it is. */
  icon?: ReactNode;
  showContainer?: boolean;
  style?: StyleProp<ViewStyle>;
  subtitle?: string;
  testID?: string;
  title: string;
  tokens?: TokenOverrides<'accordion'>;
  variant?: AccordionVariant;
}

export function AccordionHeader({
  expanded = false,
  headerRight,
  icon,
  showContainer = false,
  style,
  subtitle,
  testID,
  title,
  tokens: overrides,
  variant,
}: AccordionHeaderProps) {
  const { dimensions, tokens } = useAccordionTokens({ expanded, tokens: overrides, variant });
  const isLarge = useLargeText();
  const isCompact = variant === 'compact';
  const gap = tokens.headerSpacing ?? dimensions[isCompact ? 'Spacings/half' : 'Spacings/1'];

  return (
    <View
      style={[
        isCompact ? styles.compact : styles.header,
        isLarge && headerRight ? styles.wrapping : undefined,
        {
          backgroundColor: tokens.headerBackgroundColor,
          borderRadius: tokens.borderRadius,
          gap,
          paddingHorizontal: dimensions['Spacings/2'],
          paddingVertical: tokens.headerPaddingVertical ?? dimensions['Spacings/1'],
        },
        showContainer && {
          backgroundColor: tokens.backgroundColor,
          borderColor: tokens.borderColor,
          borderWidth: tokens.borderWidth,
        },
        style,
      ]}
      testID={testID}
    >
      <View style={isLarge && headerRight ? styles.wideTitle : styles.title}>
        <Text style={{ color: tokens.headerTextColor }} variant={isCompact ? 'bodyMedium' : 'titleMedium'}>
          {title}
        </Text>
        {subtitle ? <Text style={{ color: tokens.subtitleTextColor }}>{subtitle}</Text> : null}
      </View>
      {(headerRight || icon) && (
        <View style={[styles.right, { gap }]}>
          {headerRight ? (
            <Text style={[styles.rightText, { color: tokens.headerTextColor }]} variant="bodyMediumEmphasis">
              {headerRight}
            </Text>
          ) : null}
          {icon}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  compact: { alignItems: 'flex-start', flexDirection: 'row', justifyContent: 'space-between' },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: 56 },
  right: { alignItems: 'center', flexDirection: 'row', marginStart: 'auto', maxWidth: '100%' },
  rightText: { flexShrink: 1, textAlign: 'right' },
  title: { flex: 1 },
  wideTitle: { width: '100%' },
  wrapping: { flexWrap: 'wrap' },
});
