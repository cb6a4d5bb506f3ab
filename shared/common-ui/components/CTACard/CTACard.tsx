/*
 * Draws a pressable card with a title, an optional subtitle and icons, and below it an optional
 * footer strip. The styles and the default chevron come from the `ctaCard` sheet merged with the
 * caller's overrides, and the large-text check decides whether icons give way to the title.
 * Touchable props that the card does not use itself go to the header, while the footer area shares
 * just the `onPress`. A string or record footer is turned into the props of `Footer`, which is
 * handed the merged sheet so that the same overrides reach it.
 */
import { isValidElement, type ReactElement } from 'react';
import { View } from 'react-native';

import { useHasLargeText } from '../../hooks/useHasLargeText';
import { renderIcon, type IconSource } from '../../icons/renderIcon';
import { useContent, useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Card } from '../Card/Card';
import { Text } from '../Text/Text';
import { TextOrElement } from '../Text/TextOrElement';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';
import { TouchArea } from '../Touchable/TouchArea';
import type { CtaCardSheet } from './ctaCardStyles';

/**
 * Without `onDismiss` the strip is drawn with no close button.
 */
interface FooterRecord {
  onDismiss?: () => void;
  text: string;
}

/**
 * `children` and `style` are left out because the card fills and styles its own header.
 */
export interface CTACardProps extends Omit<TouchableProps, 'children' | 'style'> {
  /** A text or `{ text, onDismiss }` goes in the colored strip; an element is drawn as it is. */
  footer?: string | FooterRecord | ReactElement | null;
  icon?: IconSource;
  /** A chevron by default; `null` for none. */
  rightIcon?: IconSource | null;
  styles?: StyleOverrides<'ctaCard'>;
  subtitle?: string;
  title: string;
}

/**
 * An empty-string `footer` counts as none, since the strip is drawn for truthy values only.
 */
export function CTACard({ footer, icon, rightIcon, styles: overrides, subtitle, title, ...props }: CTACardProps) {
  const styles = useStyles('ctaCard', overrides);
  // With large text the title needs the icons' room.
  const hasLargeText = useHasLargeText();
  // Also drives the text margin: with no icon to its left, the text block drops its left margin
  // and starts at the header's padding.
  const showsIcon = !hasLargeText && Boolean(icon);
  // Just the default gives way to large text. The choice below takes this chevron when `rightIcon`
  // is `undefined`, so an icon passed by the caller is still drawn and `null` stays distinct from
  // leaving the prop out.
  const chevron = hasLargeText ? null : styles.RightIcon;

  // The footer lies beside the pressable header, not in it: a button inside a button can't be reached.
  return (
    <View style={styles.container}>
      <Card styles={styles.card}>
        <Touchable {...props} style={styles.headerContainer}>
          {showsIcon && <View style={styles.iconContainer}>{renderIcon(icon, styles.icon)}</View>}
          <View style={[styles.textContainer, !showsIcon && { marginLeft: 0 }]}>
            <Text h5 styles={styles.titleText}>
              {title}
            </Text>
            <TextOrElement bodySmall styles={styles.subtitleText}>
              {subtitle}
            </TextOrElement>
          </View>
          {renderIcon(rightIcon === undefined ? chevron : rightIcon, styles.rightIcon)}
        </Touchable>
        {footer ? (
          <TouchArea onPress={props.onPress}>
            {isValidElement(footer) ? (
              footer
            ) : (
              <Footer {...(typeof footer === 'string' ? { text: footer } : footer)} styles={styles} />
            )}
          </TouchArea>
        ) : null}
      </Card>
    </View>
  );
}

/**
 * The close button shows an icon without text, so its accessible name has to come from the
 * `ctaCard` content.
 */
function Footer({ onDismiss, styles, text }: FooterRecord & { styles: CtaCardSheet }) {
  const content = useContent('ctaCard');

  return (
    <View style={styles.footerContainer}>
      <View style={styles.footerContentContainer}>
        <styles.FooterIcon style={styles.footerIcon} />
        <Text bodySmall styles={styles.footerText}>
          {text}
        </Text>
        {onDismiss && (
          <Touchable
            aria-label={content.dismissAccessibilityLabel}
            onPress={onDismiss}
            style={styles.footerDismissContainer}
          >
            <styles.FooterDismissIcon style={styles.footerDismissIcon} />
          </Touchable>
        )}
      </View>
    </View>
  );
}
