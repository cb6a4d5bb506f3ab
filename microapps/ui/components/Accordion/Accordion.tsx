import { type ReactNode, useId, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@platform/pressable';

import { type ActionAnalytics, useAnalyticsTracking } from '../../analytics';
import { MIN_TOUCH_TARGET, SurfaceColorContextWrapper, useSurfaceColorContextSetup } from '../../theme';
import { Divider } from '../Divider/Divider';
import { Icon } from '../Icon/Icon';
import { AccordionHeader, type AccordionHeaderProps } from './AccordionHeader';
import { useAccordionTokens } from './useAccordionTokens';

export interface AccordionProps extends ActionAnalytics, Omit<AccordionHeaderProps, 'icon' | 'showContainer'> {
  accessibilityLabel?: string;
  children?: ReactNode;
  /** Told what the member asks for; the caller keeps the state. */
  onExpandedChange: (expanded: boolean) => void;
}

/** A section that opens under its title. */
export function Accordion({
  accessibilityLabel,
  analytics,
  analyticsProperties,
  children,
  expanded = false,
  onExpandedChange,
  style,
  testID,
  ...header
}: AccordionProps) {
  const { dimensions, tokens } = useAccordionTokens({ expanded, tokens: header.tokens, variant: header.variant });
  const { dataSet, handleAnalytics } = useAnalyticsTracking({
    analytics: analytics ?? (testID && `${testID}-header`),
    analyticsProperties,
  });
  const handlePress = useMemo(
    () => handleAnalytics(() => onExpandedChange(!expanded)),
    [expanded, handleAnalytics, onExpandedChange],
  );
  const bodyStyle = { backgroundColor: tokens.contentBackgroundColor, padding: dimensions['Spacings/2'] };
  const { contextValue } = useSurfaceColorContextSetup({ style: bodyStyle });
  const bodyId = useId();

  return (
    <View
      style={[
        styles.container,
        {
          backgroundColor: tokens.backgroundColor,
          borderColor: tokens.borderColor,
          borderRadius: tokens.borderRadius,
          borderWidth: tokens.borderWidth,
          marginBottom: tokens.containerMarginBottom,
        },
        style,
      ]}
      testID={testID}
    >
      <Pressable
        {...{ dataSet }}
        aria-controls={expanded ? bodyId : undefined}
        aria-expanded={expanded}
        aria-label={accessibilityLabel}
        onPress={handlePress}
        role="button"
        style={styles.target}
        testID={testID && `${testID}-header`}
      >
        <AccordionHeader
          {...header}
          expanded={expanded}
          icon={<Icon color={tokens.iconColor} name={expanded ? 'chevron-up' : 'chevron-down'} />}
          style={styles.header}
        />
      </Pressable>
      {expanded && (
        <View id={bodyId}>
          <Divider style={{ backgroundColor: tokens.dividerColor }} />
          <View style={bodyStyle}>
            <SurfaceColorContextWrapper contextValue={contextValue}>{children}</SurfaceColorContextWrapper>
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  header: { borderRadius: 0 },
  target: { justifyContent: 'center', minHeight: MIN_TOUCH_TARGET },
});
