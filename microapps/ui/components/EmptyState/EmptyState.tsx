/*
 * Stacks an illustration, a title and an optional message, link, button and further children in
 * one centred column. Title and message sit inside a live region, which is also given them as one
 * sentence to announce. Colours come from the theme's tokens unless the caller passes its own, and
 * the component keeps no state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type TokenOverrides, useComponentsTheme } from '../../theme';
import { Button, type ButtonProps } from '../Button/Button';
import { IllustratedIcon, type IllustratedIconProps } from '../IllustratedIcon/IllustratedIcon';
import { LiveRegion, type LiveRegionProps } from '../LiveRegion/LiveRegion';
import { Text } from '../Text/Text';
import { TextLink, type TextLinkProps } from '../TextLink/TextLink';

export interface EmptyStateProps extends Partial<Pick<IllustratedIconProps, 'iconColor' | 'shape' | 'shapeColor'>> {
  /** Whether a screen reader says it when it appears. */
  announce?: boolean;
  announcePoliteness?: LiveRegionProps['politeness'];
  /**
   * Spread after the small, outlined defaults, so a size or variant given here replaces them.
   */
  button?: ButtonProps;
  children?: ReactNode;
  icon?: string;
  link?: TextLinkProps;
  message?: string;
  /**
   * Goes on the message text, which is left out when the message is missing or empty; the test id
   * then finds nothing.
   */
  messageTestID?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Also the stem for the ids of the parts: "claims" gives "claims-illustration" and, only while
   * announcing is on, "claims-live-region".
   */
  testID?: string;
  title: string;
  titleTestID?: string;
  tokens?: TokenOverrides<'emptyState'>;
}

/** A screen or a list with nothing to show, and what to do next. */
export function EmptyState({
  announce = true,
  announcePoliteness,
  button,
  children,
  icon = 'cloud-alert-outline',
  iconColor,
  link,
  message,
  messageTestID,
  shape,
  shapeColor,
  style,
  testID,
  title,
  titleTestID,
  tokens: overrides,
}: EmptyStateProps) {
  const { dimensions, tokens } = useComponentsTheme('emptyState', overrides);
  // Used twice, on the container and again on the live region, because the region wraps title and
  // message and the container's gap does not reach inside it.
  const gap = dimensions['Spacings/1'];
  return (
    <View style={[styles.container, { gap }, style]} testID={testID}>
      <IllustratedIcon
        iconColor={iconColor ?? tokens.iconColor}
        iconName={icon}
        shape={shape}
        shapeColor={shapeColor ?? tokens.shapeColor}
        testID={testID && `${testID}-illustration`}
      />
      <LiveRegion
        enabled={announce}
        message={message ? `${title}. ${message}` : title}
        politeness={announcePoliteness}
        style={{ gap }}
        testID={announce && testID ? `${testID}-live-region` : undefined}
      >
        <Text color="Schemes/On Surface" heading={2} style={styles.text} testID={titleTestID} variant="titleLarge">
          {title}
        </Text>
        {message ? (
          <Text color="Schemes/On Surface Variant" style={styles.text} testID={messageTestID}>
            {message}
          </Text>
        ) : null}
      </LiveRegion>
      {link && <TextLink {...link} />}
      {button && (
        <View style={styles.button}>
          <Button size="sm" variant="outlined" {...button} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: 8 },
  container: { alignItems: 'center', alignSelf: 'stretch' },
  text: { textAlign: 'center' },
});
