/*
 * Lays out the top row of a drawer: an optional accessory, an optional title and a close button,
 * which is there even when the other two are missing. The title is the heading that takes the
 * first-focus props and the caller's ref.
 */
import type { Ref } from 'react';
import { View, type HostInstance } from 'react-native';

import { renderAccessory, type Accessory } from '../../icons/renderIcon';
import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { firstFocus } from '../Modal/firstFocus';
import { Text } from '../Text/Text';
import { DrawerCloseButton } from './DrawerCloseButton';
import { drawerHeaderVariants } from './drawerStyles';

interface DrawerHeaderProps {
  /**
   * Read in place of the title. It sits on the title's text, so it has no effect without a title.
   */
  accessibilityLabel?: string;
  accessoryStart?: Accessory;
  inverted?: boolean;
  onRequestClose?: () => void;
  styles?: StyleOverrides<'drawerHeader'>;
  testID?: string;
  title?: string;
  titleRef?: Ref<HostInstance>;
}

export function DrawerHeader({
  accessibilityLabel,
  accessoryStart,
  inverted,
  onRequestClose,
  styles: overrides,
  testID,
  title,
  titleRef,
}: DrawerHeaderProps) {
  // An accessory alone counts as a title here: `noTitle`, which drops the row's bottom margin,
  // needs both to be missing.
  const styles = applyLayers(useStyles('drawerHeader', overrides), {
    params: { inverted, noTitle: !title && !accessoryStart },
    variants: drawerHeaderVariants,
  });

  return (
    <View style={styles.container}>
      {renderAccessory(accessoryStart, styles.headerIcon)}
      {title ? (
        <Text
          {...firstFocus}
          ref={titleRef}
          aria-label={accessibilityLabel}
          // The title does not scroll, and must leave room for the content.
          maxFontSizeMultiplier={1.5}
          preset={styles.headerTextPreset}
          role="heading"
          styles={styles.headerText}
          testID={testID}
        >
          {title}
        </Text>
      ) : null}
      <DrawerCloseButton inverted={inverted} onPress={onRequestClose} />
    </View>
  );
}
