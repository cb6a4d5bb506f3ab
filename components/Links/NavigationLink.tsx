/*
 * Lays out a pressable row with an optional icon, a title with an optional description, and an
 * arrow at the end. The column widths are shared between the sheet and this component, so they
 * must be changed together.
 */
import { View } from 'react-native';

import { Touchable, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import type { StyleTree } from '../theming/createStyles';
import { useColorScheme, useStyles } from '../theming/TavrinComponents';
import { BodyCopy, H5 } from '../Typography/Typography';

interface NavigationLinkProps {
  description?: string;
  iconName?: IconNames;
  /**
   * Without a handler the row is still drawn, arrow included, but disabled.
   */
  onPress?: () => void;
  styleOverrides?: Overrides<StyleTree['links']['navigationLink']>;
  /**
   * Goes to the title, not to the pressable row.
   */
  testID?: string;
  title: string;
}

const selectSheet = ({ links }: StyleTree) => links.navigationLink;

/** A row that leads somewhere. */
export function NavigationLink({ description, iconName, onPress, styleOverrides, testID, title }: NavigationLinkProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  // The arrow takes its colour straight from the scheme, so an override of `linkIcon` changes just
  // the leading icon.
  const { bodyLink } = useColorScheme().links;
  // The columns add up to the full row: 15% + 80% + 5% with an icon, and 95% + 5% without one,
  // where the text takes over the icon's share.
  return (
    <Touchable
      // A label would keep the description from being read.
      accessibilityLabel={description ? undefined : title}
      disabled={!onPress}
      onPress={onPress}
      role="link"
      style={styles.buttonContainer}
    >
      <View style={styles.rootContainer}>
        {iconName ? (
          <View style={styles.iconContainer}>
            <Icon name={iconName} style={styles.linkIcon} />
          </View>
        ) : null}
        <View style={[styles.contentContainer, { width: iconName ? '80%' : '95%' }]}>
          <H5 styleOverrides={{ h5: styles.title }} testID={testID}>
            {title}
          </H5>
          {description ? <BodyCopy styleOverrides={{ bodyCopy: styles.description }}>{description}</BodyCopy> : null}
        </View>
        <View style={styles.linkContainer}>
          <Icon color={bodyLink.icon} name={IconNames.ANGLE_RIGHT} size={22} />
        </View>
      </View>
    </Touchable>
  );
}
