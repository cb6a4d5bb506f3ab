import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View, type ScrollViewProps } from 'react-native';

import { useInsets } from '@platform/safeArea';

import type { Accessory } from '../../icons/renderIcon';
import { ComponentsContext, useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { spacing } from '../../theming/metrics';
import { Button, type ButtonProps } from '../Button/Button';
import { useChildComponentContext } from '../Card/useChildComponentContext';
import { InputScroll } from '../InputScroll/InputScroll';
import { ModalFrame, useIsScreenFocused } from '../Modal/ModalFrame';
import { useModalTransition, type TransitionEvents } from '../Modal/useModalTransition';
import { DrawerContainer } from './DrawerContainer';
import { DrawerHeader } from './DrawerHeader';
import { useDragToClose } from './useDragToClose';

export interface DrawerProps extends TransitionEvents {
  /** Names a drawer that has no title. */
  accessibilityLabel?: string;
  /** Stay at the foot while the content scrolls. */
  buttons?: ButtonProps[];
  children?: ReactNode;
  headerAccessoryStart?: Accessory;
  hideDrawerHeader?: boolean;
  inverted?: boolean;
  onRequestClose?: () => void;
  /** When it changes, the content starts afresh at its top. */
  scrollKey?: string;
  /** Turn it off for content that scrolls by itself. */
  scrollViewEnabled?: boolean;
  scrollViewProps?: Omit<ScrollViewProps, 'contentContainerStyle' | 'style'>;
  showFullScreen?: boolean;
  styles?: StyleOverrides<'drawer'>;
  testID?: string;
  title?: string;
  titleTestID?: string;
  visible: boolean;
}

function DrawerBody({ children, inverted, scrollViewEnabled = true, scrollViewProps, styles: overrides }: DrawerProps) {
  const styles = useStyles('drawer', overrides);
  const { paddingHorizontal } = useStyles('drawerContainer', styles.drawerContainer).container;
  const childContext = useChildComponentContext({ inverted });
  // The side padding moves inside the scroll view, which would otherwise cut off shadows and full-width rows.
  const inset = typeof paddingHorizontal === 'number' ? paddingHorizontal : 0;

  return (
    <ComponentsContext value={childContext}>
      {scrollViewEnabled ? (
        <InputScroll
          {...scrollViewProps}
          styles={{
            container: { marginHorizontal: -inset },
            contentContainer: { paddingHorizontal: inset, ...styles.scrollContentContainer },
          }}
        >
          {children}
        </InputScroll>
      ) : (
        <View style={layout.body}>{children}</View>
      )}
    </ComponentsContext>
  );
}

export function Drawer(props: DrawerProps) {
  const {
    accessibilityLabel,
    buttons,
    headerAccessoryStart,
    hideDrawerHeader,
    inverted,
    onRequestClose,
    showFullScreen,
    testID,
    title,
    titleTestID = testID && `${testID}.header`,
  } = props;
  const styles = useStyles('drawer', props.styles);
  const visible = useIsScreenFocused() && props.visible;
  const { mounted, progress } = useModalTransition(visible, props);
  const { dragHandlers, offset } = useDragToClose(onRequestClose);
  const { height } = useWindowDimensions();
  const { top } = useInsets();
  if (!mounted) return null;

  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  return (
    <ModalFrame
      backdropColor={styles.backdropColor}
      label={accessibilityLabel ?? title}
      onBackdropPress={onRequestClose}
      onRequestClose={onRequestClose}
      progress={progress}
      visible={visible}
    >
      <Animated.View
        style={[
          layout.stage,
          {
            paddingTop: top + (showFullScreen ? spacing.u10 : spacing.u40),
            transform: [{ translateY: slide }, { translateY: offset }],
          },
        ]}
      >
        <DrawerContainer
          dragHandlers={dragHandlers}
          footer={buttons?.length ? buttons.map((button, index) => <Button key={index} {...button} />) : undefined}
          fullScreen={showFullScreen}
          header={
            !hideDrawerHeader && (
              <DrawerHeader
                accessoryStart={headerAccessoryStart}
                inverted={inverted}
                onRequestClose={onRequestClose}
                styles={styles.drawerHeader}
                testID={titleTestID}
                title={title}
              />
            )
          }
          inverted={inverted}
          styles={styles.drawerContainer}
          testID={testID}
        >
          <DrawerBody key={props.scrollKey} {...props} />
        </DrawerContainer>
      </Animated.View>
    </ModalFrame>
  );
}

const layout = StyleSheet.create({
  body: { flexGrow: 1, flexShrink: 1 },
  stage: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
