/*
 * Renders a pressable row with an optional leading icon, stacked texts, an optional action icon in
 * a circle and a trailing link icon. The sheet and the external hint come from the component
 * context, together with the caller's overrides. Flags derived from the props are then resolved
 * against the variant names, and the result styles each part of the row.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useHasLargeText } from '../../hooks/useHasLargeText';
import { renderIcon, type IconSource } from '../../icons/renderIcon';
import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Circle } from '../Circle/Circle';
import { TextOrElement } from '../Text/TextOrElement';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';
import { navigationLinkVariants } from './navigationLinkStyles';

export interface NavigationLinkProps extends Omit<TouchableProps, 'children' | 'style'> {
  actionIcon?: IconSource;
  content?: ContentOverrides<'navigationLink'>;
  /** The row leads out of the app. */
  external?: boolean;
  icon?: IconSource;
  inverted?: boolean;
  label: ReactNode;
  linkText?: string;
  styles?: StyleOverrides<'navigationLink'>;
  subtitle?: ReactNode;
}

export function NavigationLink({
  accessibilityRole = 'link',
  actionIcon,
  content: contentOverrides,
  external,
  icon,
  inverted,
  label,
  linkText,
  styles: overrides,
  subtitle,
  ...props
}: NavigationLinkProps) {
  const { styles: sheet, content } = useComponentContext('navigationLink', overrides, contentOverrides);
  // Large text drops the chevron only. The external icon is chosen in a branch that does not read
  // this flag, so it stays.
  const showsChevron = !useHasLargeText();
  // The flags follow truthiness: a row with just a `linkText` is both `multiline` and `withLink`,
  // one with just a `subtitle` is `multiline` alone, and an empty string counts as no text.
  const styles = applyLayers(sheet, {
    params: {
      inverted,
      multiline: Boolean(subtitle || linkText),
      withIcon: Boolean(icon),
      withLink: Boolean(linkText),
    },
    variants: navigationLinkVariants,
  });

  // The order of the attributes matters. The caller's props follow the hint, so an
  // `accessibilityHint` of their own replaces the external one, while `style` comes last and stays
  // the sheet's.
  return (
    <Touchable
      accessibilityHint={external ? content.externalLinkAccessibilityHint : undefined}
      accessibilityRole={accessibilityRole}
      {...props}
      style={styles.container}
    >
      {renderIcon(icon, styles.icon)}
      <View style={styles.labelsContainer}>
        <TextOrElement h5 role="heading" styles={styles.labelText}>
          {label}
        </TextOrElement>
        <TextOrElement bodySmall styles={styles.subtitleText}>
          {subtitle}
        </TextOrElement>
        <TextOrElement h5 styles={styles.linkText}>
          {linkText}
        </TextOrElement>
      </View>
      {actionIcon && (
        <Circle size="small" styles={styles.actionIconCircle}>
          {renderIcon(actionIcon, styles.actionIcon)}
        </Circle>
      )}
      {external ? (
        <styles.ExternalLinkIcon style={[styles.linkIcon, styles.linkIconExternal]} />
      ) : (
        showsChevron && <styles.LinkIcon style={styles.linkIcon} />
      )}
      <View style={styles.borderBottom} />
    </Touchable>
  );
}
