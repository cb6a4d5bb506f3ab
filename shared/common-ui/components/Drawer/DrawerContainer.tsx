/*
 * Stacks the sheet from top to bottom: a draggable block with the handle and the header, then the
 * children, an optional footer and the press guard. The guard is rendered last, so it paints over
 * its siblings. The children stay outside the draggable block, so touches on them do not reach the
 * drag handlers.
 */
import type { ReactNode } from 'react';
import { View, type GestureResponderHandlers, type ViewProps } from 'react-native';

import { useInsets } from '@platform/safeArea';

import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { drawerContainerVariants } from './drawerStyles';

interface DrawerContainerProps {
  children?: ReactNode;
  /** Attached to the handle and the header. */
  dragHandlers?: GestureResponderHandlers;
  footer?: ReactNode;
  fullScreen?: boolean;
  onFooterLayout?: ViewProps['onLayout'];
  header?: ReactNode;
  inverted?: boolean;
  /** Lies over the whole sheet. */
  pressGuard?: ReactNode;
  styles?: StyleOverrides<'drawerContainer'>;
  testID?: string;
}

/** The rounded sheet of a drawer. */
export function DrawerContainer({
  children,
  dragHandlers,
  footer,
  fullScreen,
  header,
  inverted,
  onFooterLayout,
  pressGuard,
  styles: overrides,
  testID,
}: DrawerContainerProps) {
  const { bottom } = useInsets();
  const styles = applyLayers(useStyles('drawerContainer', overrides), {
    params: { fullScreen, inverted },
    variants: drawerContainerVariants,
  });

  // The inset comes first in the style array, so a `paddingBottom` in the container style replaces
  // it and is not added to it.
  return (
    <View style={[{ paddingBottom: bottom }, styles.container]} testID={testID}>
      <View {...dragHandlers}>
        <View style={styles.handle} />
        {header}
      </View>
      {children}
      {footer ? (
        <View onLayout={onFooterLayout} style={styles.footer}>
          {footer}
        </View>
      ) : null}
      {pressGuard}
    </View>
  );
}
